namespace Vantrel.Game.Core.Aspects;

/// <summary>An aspect that sees a call before the method's body runs.</summary>
public interface IMethodEnterAspect
{
    void OnMethodEnter(MethodEnterArguments arguments);
}
