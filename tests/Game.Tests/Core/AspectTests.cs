using Vantrel.Game.Core.Aspects;

namespace Vantrel.Game.Tests.Core;

public sealed class AspectTests
{
    [Fact]
    public void AspectsRunInTheirDeclaredOrderAroundTheBodyAndMayReplaceItsArgument()
    {
        var steps = new List<string>();

        new Handlers().OnClick(steps);

        Assert.Equal(["event enters OnClick", "sound enters OnClick", "body", "event leaves", "sound leaves"], steps);
        Assert.Equal(42, new Handlers().OnChange(1));
    }

    [Fact]
    public void AnOverrideAndItsBaseEachRunTheirOwnAspects()
    {
        var steps = new List<string>();

        new MoreHandlers().OnClick(steps);

        Assert.Equal(["override", "event", "sound"], steps.Where(step => step.Contains("enters")).Select(step => step.Split(' ')[0]));
    }

    private class Handlers
    {
        [Step("event"), Step("sound")]
        public virtual void OnClick(List<string> steps) => Aspect.Run(this, steps, list => list.Add("body"));

        [Answer]
        public int OnChange(int value)
        {
            Aspect.Run(this, value, seen => value = seen);
            return value;
        }
    }

    private sealed class MoreHandlers : Handlers
    {
        [Step("override")]
        public override void OnClick(List<string> steps) => Aspect.Run(this, steps, base.OnClick);
    }

    [AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
    private sealed class StepAttribute(string name) : Attribute, IMethodEnterAspect, IMethodExitAspect
    {
        private List<string> _steps = [];

        public void OnMethodEnter(MethodEnterArguments arguments) =>
            (_steps = (List<string>)arguments.Parameters![0].Value!).Add($"{name} enters {arguments.MethodName}");

        public void OnMethodExit(MethodExitArguments arguments) => _steps.Add($"{name} leaves");
    }

    [AttributeUsage(AttributeTargets.Method)]
    private sealed class AnswerAttribute : Attribute, IMethodEnterAspect
    {
        public void OnMethodEnter(MethodEnterArguments arguments) => arguments.Parameters![0].Value = 42;
    }
}
