/*
 * Tests how aspects, which are attributes on a handler method, are run around its body by
 * Aspect.Run. The small handlers below pass a list through their calls, and the step attribute
 * writes into it on entering and leaving, so the list shows the order. A further test searches the
 * whole game assembly by reflection and compares the methods that carry an aspect with those whose
 * code calls Aspect.Run. Both sets have to agree, since an attribute alone runs nothing and a call
 * without one logs an error.
 */
using System.Reflection;
using Vantrel.Game.Core.Aspects;

namespace Vantrel.Game.Tests.Core;

public sealed class AspectTests
{
    [Fact]
    public void Aspects_run_in_their_declared_order_around_the_body_and_may_replace_its_argument()
    {
        var steps = new List<string>();

        new Handlers().OnClick(steps);

        // Leaving follows the declared order too and is not reversed: the event, which entered
        // first, also leaves first.
        Assert.Equal(["event enters OnClick", "sound enters OnClick", "body", "event leaves", "sound leaves"], steps);
        Assert.Equal(42, new Handlers().OnChange(1));
    }

    [Fact]
    public void An_override_and_its_base_each_run_their_own_aspects()
    {
        var steps = new List<string>();

        new MoreHandlers().OnClick(steps);

        // The first word of each entering line names its aspect. The override's comes first
        // because the base handler, with its own two aspects, is the body that the override runs.
        Assert.Equal(["override", "event", "sound"], steps.Where(step => step.Contains("enters")).Select(step => step.Split(' ')[0]));
    }

    [Fact]
    public void A_handler_whose_aspect_was_forgotten_does_its_work_and_logs_an_error()
    {
        using var host = Host.Headless();
        var steps = new List<string>();

        new Handlers().OnForgotten(steps);

        Assert.Equal(["body"], steps);
        Assert.Contains("Handlers.OnForgotten carries no aspect", Assert.Single(Log.Errors).Text);
    }

    [Fact]
    public void The_handlers_of_the_game_that_carry_an_aspect_are_those_that_run_it()
    {
        // DeclaredOnly lists a method just under the type that declares it, so an inherited
        // handler is not counted again for every subclass.
        const BindingFlags Own =
            BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

        var handlers = typeof(Aspect).Assembly.GetTypes().SelectMany(type => type.GetMethods(Own)).ToArray();
        var carrying = handlers.Where(CarriesAspect).ToArray();
        var running = handlers.Where(CallsAspect).ToArray();

        Assert.Empty(carrying.Except(running).Select(method => $"{method.DeclaringType!.Name}.{method.Name} lacks Aspect.Run"));
        Assert.Empty(running.Except(carrying).Select(method => $"{method.DeclaringType!.Name}.{method.Name} lacks an aspect"));
    }

    /// <summary>
    /// Attributes of an overridden method are left out, because an override has to carry its own.
    /// </summary>
    private static bool CarriesAspect(MethodInfo method) =>
        method.GetCustomAttributes(inherit: false).Any(attribute => attribute is IMethodEnterAspect or IMethodExitAspect);

    /// <summary>Looks for a call instruction whose operand is an instance of a generic method of <see cref="Aspect"/>.</summary>
    private static bool CallsAspect(MethodInfo method)
    {
        const byte Call = 0x28;
        const byte GenericMethodTable = 0x2B;

        // The bytes are searched, not read as instructions, so part of another operand can look like a call. It is told by its third
        // byte: the row of a method is a small number, which has 0 there.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        // A call takes five bytes: the opcode, then a token in little-endian order with three
        // bytes of row and the table last. Row 0x12 reads 28 12 00 00 2B, so the table stands at
        // offset 4. Stopping four bytes before the end keeps that offset inside the array, and Max
        // turns a shorter body into an empty range.
        return Enumerable.Range(0, Math.Max(0, code.Length - sizeof(int)))
            .Where(at => code[at] == Call && code[at + 3] == 0 && code[at + sizeof(int)] == GenericMethodTable)
            .Select(at => BitConverter.ToInt32(code, at + 1))
            .Select(token => method.Module.ResolveMethod(token, method.DeclaringType!.GetGenericArguments(), method.GetGenericArguments()))
            .Any(called => called?.DeclaringType == typeof(Aspect) && called.Name == nameof(Aspect.Run));
    }

    private class Handlers
    {
        [Step("event"), Step("sound")]
        public virtual void OnClick(List<string> steps) => Aspect.Run(this, steps, list => list.Add("body"));

        public void OnForgotten(List<string> steps) => Aspect.Run(this, steps, list => list.Add("body"));

        [Answer]
        public int OnChange(int value)
        {
            // The lambda receives the argument as the aspects have left it and writes it back to
            // the parameter, so OnChange(1) returns 42.
            Aspect.Run(this, value, seen => value = seen);
            return value;
        }
    }

    private sealed class MoreHandlers : Handlers
    {
        /// <summary>
        /// Both this run and the one inside base.OnClick get the same object, so its runtime type
        /// alone cannot tell whose aspects are due.
        /// </summary>
        [Step("override")]
        public override void OnClick(List<string> steps) => Aspect.Run(this, steps, base.OnClick);
    }

    [AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
    private sealed class StepAttribute(string name) : Attribute, IMethodEnterAspect, IMethodExitAspect
    {
        /// <summary>
        /// Filled on entering and used again on leaving, so the same attribute instance has to
        /// serve both ends of a call.
        /// </summary>
        private List<string> _steps = [];

        /// <summary>
        /// The first argument is cast to the list, so this attribute only fits methods that take
        /// the list first.
        /// </summary>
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
