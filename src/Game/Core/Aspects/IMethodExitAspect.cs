namespace Vantrel.Game.Core.Aspects;

/// <summary>An aspect that sees a call after the method's body has run.</summary>
public interface IMethodExitAspect
{
    void OnMethodExit(MethodExitArguments arguments);
}
