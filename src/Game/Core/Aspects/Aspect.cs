using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantrel.Game.Core.Aspects;

/// <summary>Runs a handler's body between the aspects that the handler carries as attributes.</summary>
/// <example><code>
/// [SendEvent("pause_dialog_close", "Level"), Audio("Boo")]
/// public void OnCloseClick() => Aspect.Run(this, Router.Back);
/// </code></example>
public static class Aspect
{
    private const BindingFlags OwnMethods =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Pass <c>this</c> as the owner. The aspects are looked up on its static type, so an override and the base method that it
    /// calls each get their own.
    /// </summary>
    public static void Run<TOwner>(TOwner owner, Action body, [CallerMemberName] string method = "") =>
        Around(AspectsOf(FindHandler<TOwner>(method)), new MethodEnterArguments(method, typeof(void), null), body);

    /// <summary>The form for a handler with one parameter. An entry aspect may replace the argument before the body gets it.</summary>
    public static void Run<TOwner, T>(
        TOwner owner, T argument, Action<T> body, [CallerMemberName] string method = "", string? reportedAs = null)
    {
        var handler = FindHandler<TOwner>(method);
        var parameter = new Parameter(handler?.GetParameters()[0].Name ?? "", argument);
        var call = new MethodEnterArguments(reportedAs ?? method, typeof(void), [parameter]);
        Around(AspectsOf(handler), call, () => body((T)parameter.Value!));
    }

    /// <summary>
    /// A handler whose aspect was forgotten only logs an error, because its button may be the player's one way out of a dialog.
    /// </summary>
    private static MethodInfo? FindHandler<TOwner>(string name)
    {
        var handler = typeof(TOwner).GetMember(name, MemberTypes.Method, OwnMethods)
            .Cast<MethodInfo>()
            .FirstOrDefault(method => AspectsOf(method).Length > 0);
        if (handler is null)
            Log.Error($"{typeof(TOwner).Name}.{name} carries no aspect. Add one, or call its body directly.");
        return handler;
    }

    private static object[] AspectsOf(MethodInfo? method) => Array.FindAll(
        method?.GetCustomAttributes(inherit: false) ?? [], attribute => attribute is IMethodEnterAspect or IMethodExitAspect);

    private static void Around(object[] aspects, MethodEnterArguments call, Action body)
    {
        foreach (var aspect in aspects.OfType<IMethodEnterAspect>())
            aspect.OnMethodEnter(call);
        body();
        var result = new MethodExitArguments(call.MethodName, call.ReturnType, null);
        foreach (var aspect in aspects.OfType<IMethodExitAspect>())
            aspect.OnMethodExit(result);
    }
}
