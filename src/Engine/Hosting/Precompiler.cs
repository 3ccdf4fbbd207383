using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantrel.Engine.Hosting;

/// <summary>Compiles code ahead of its first call, so that the frame of that call does not stutter. Run it on a worker thread.</summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Compiles the namespace in which a type stands, and those below it. Generic code is left for its first use.</summary>
    public static void CompileAround(Type landmark)
    {
        var methods = landmark.Assembly.GetTypes()
            .Where(type => type.Namespace?.StartsWith(landmark.Namespace!, StringComparison.Ordinal) == true)
            .Where(type => !type.IsSubclassOf(typeof(Delegate)))
            .SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
            .Where(method => !method.IsAbstract && !method.ContainsGenericParameters)
            .Where(method => method.DeclaringType is { ContainsGenericParameters: false });
        foreach (var method in methods)
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
