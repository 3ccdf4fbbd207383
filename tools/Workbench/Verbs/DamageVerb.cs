using Vantrel.Desktop;
using Vantrel.Playtest.Damaging;

namespace Vantrel.Workbench.Verbs;

/// <summary>Runs a <see cref="DamageTrial"/> with every file of a data folder.</summary>
internal sealed class DamageVerb : IVerb
{
    public string Name => "damage";

    public string Usage => """
        DIR [--only TEXT]
            Starts the game on copies of that data folder, with each file in turn emptied, cut in half and filled with noise, and plays on into a level.
            Prints what went wrong, then "damage_trials" and "damage_faults". "soak --hours 1 --data DIR" makes a well-played folder.
        """;

    public int Run(Arguments arguments)
    {
        var (folder, only) = (arguments.Plain(0, "The data folder"), arguments.Text("only") ?? "");
        arguments.RefuseUnread();
        var trial = Directory.Exists(folder) ? new DamageTrial(folder) : throw new CannotStartException($"There is no folder {folder}.");
        var cases = (from name in trial.FileNames where name.Contains(only) from damage in Enum.GetValues<Damage>() select (name, damage)).ToArray();
        var faults = 0;
        foreach (var (name, damage) in cases)
        {
            foreach (var fault in trial.Run(name, damage))
            {
                Console.WriteLine($"{name}, {damage}: {fault}");
                faults++;
            }
        }

        Console.WriteLine($"damage_trials {cases.Length}\ndamage_faults {faults}");
        return faults == 0 ? ExitCode.Success : ExitCode.Crash;
    }
}
