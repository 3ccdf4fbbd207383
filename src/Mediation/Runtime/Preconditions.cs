/*
 * Returns the text unchanged, or throws a NullReferenceException with the given message when it is
 * null or empty.
 */
namespace Vantrel.Mediation.Runtime;

/// <summary>Checks of arguments.</summary>
public static class Preconditions
{
    public static string CheckNotNullNotEmpty(string? reference, string errorMessage) =>
        string.IsNullOrEmpty(reference) ? throw new NullReferenceException(errorMessage) : reference;
}
