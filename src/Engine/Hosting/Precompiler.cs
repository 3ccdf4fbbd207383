using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantrel.Engine.Hosting;

/// <summary>Compiles code ahead of its first call, which would otherwise cost the frame that makes it. Meant for a worker thread.</summary>
public static class Precompiler
{
    private const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Compiles the namespace in which a type stands, and those below it. Generic code is left for its first use.</summary>
    public static void CompileAround(Type landmark)
    {
        var methods = landmark.Assembly.GetTypes()
            .Where(type => type.Namespace?.StartsWith(landmark.Namespace!, StringComparison.Ordinal) == true && !type.IsSubclassOf(typeof(Delegate)))
            .SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
            .Where(method => !method.IsAbstract && !method.ContainsGenericParameters && method.DeclaringType is { ContainsGenericParameters: false });
        foreach (var method in methods)
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
