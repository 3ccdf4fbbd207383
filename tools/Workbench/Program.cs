/*
 * Finds the verb that the first word names among the IVerb implementations and runs it with the
 * remaining words.
 */
using Vantrel.Desktop;

namespace Vantrel.Workbench;

/// <summary>The developers' own program: the first word names a verb.</summary>
internal static class Program
{
    private const string Help = "--help";

    private static int Main(string[] words)
    {
        var verbs = Implementations.Of<IVerb>().OrderBy(verb => verb.Name).ToArray();
        if (verbs.FirstOrDefault(verb => verb.Name == words.FirstOrDefault()) is not { } chosen)
        {
            Console.WriteLine(string.Join("\n\n", verbs.Select(Explain)));
            // No words, or "--help" alone, is a wish for help and succeeds. An unknown verb prints
            // the same list but returns CannotStart.
            return words is [] or [Help] ? ExitCode.Success : ExitCode.CannotStart;
        }
        if (words.Contains(Help))
        {
            Console.WriteLine(Explain(chosen));
            return ExitCode.Success;
        }
        try
        {
            // A verb was found, so there is a first word to cut off.
            return chosen.Run(new(words[1..]));
        }
        catch (CannotStartException error)
        {
            Console.Error.WriteLine(error.Message);
            return ExitCode.CannotStart;
        }
    }

    private static string Explain(IVerb verb) => $"./workbench {verb.Name} {verb.Usage}";
}
