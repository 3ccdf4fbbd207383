using Vantrel.Desktop;

namespace Vantrel.Workbench;

/// <summary>The words after a verb: first the plain ones, then options of the form "--name value" or "--name".</summary>
internal sealed class Arguments
{
    private const string Dashes = "--";

    /// <summary>To prepare a player's profile, each earlier level is won in turn.</summary>
    private const int HighestLevel = 100_000;

    private readonly string[] _plain;
    private readonly Dictionary<string, string> _options = [];
    private readonly HashSet<string> _asked = [];

    public Arguments(string[] words)
    {
        _plain = [.. words.TakeWhile(word => !word.StartsWith(Dashes))];
        var name = "";
        foreach (var word in words.Skip(_plain.Length))
        {
            if (word.StartsWith(Dashes))
                _options[name = word[Dashes.Length..]] = "";
            else
                _options[name] = $"{_options[name]} {word}".TrimStart();
        }
    }

    public string Plain(int index, string what) =>
        _plain.ElementAtOrDefault(index)
            ?? throw new CannotStartException($"{what} is missing: ./workbench alone shows how each verb is used.");

    public string? Text(string name)
    {
        _asked.Add(name);
        return _options.GetValueOrDefault(name);
    }

    public bool Has(string name) => Text(name) is not null;

    public float Number(string name, float otherwise) => Numbers(name) switch
    {
        null or [] => otherwise,
        [var number] => number,
        _ => throw new CannotStartException($"--{name} takes one number, such as 1.5."),
    };

    public int Whole(string name, int otherwise)
    {
        if (Text(name) is not { Length: > 0 } text)
            return otherwise;
        return int.TryParse(text, out var number)
            ? number
            : throw new CannotStartException($"--{name} takes a whole number up to {int.MaxValue}, and \"{text}\" is none.");
    }

    public int Level(int otherwise) => Whole("level", otherwise) is >= 1 and <= HighestLevel and var level
        ? level
        : throw new CannotStartException($"--level takes a level from 1 to {HighestLevel}.");

    /// <summary>The engine needs the whole path.</summary>
    public string? Folder(string name) => Text(name) switch
    {
        null => null,
        "" => throw new CannotStartException($"--{name} takes a folder."),
        var folder => Path.GetFullPath(folder),
    };

    /// <summary>As many numbers as the form names, such as "X,Y,Z"; null without the option.</summary>
    public float[]? Numbers(string name, string form)
    {
        var numbers = Numbers(name);
        return numbers is null || numbers.Length == form.Split(',').Length
            ? numbers
            : throw new CannotStartException($"--{name} takes numbers of the form {form}.");
    }

    /// <summary>Numbers with commas or spaces between them; null without the option.</summary>
    public float[]? Numbers(string name) => Text(name)?.Split([',', ' '], StringSplitOptions.RemoveEmptyEntries)
        .Select(word => float.TryParse(word, out var number) && float.IsFinite(number)
            ? number
            : throw new CannotStartException($"--{name} takes numbers, and \"{word}\" is none."))
        .ToArray();

    public PixelSize Size(PixelSize otherwise) => Text("size") is { } text ? PlayOptions.ParseSize(text) : otherwise;

    /// <summary>Call it once everything has been read, so that a mistyped option does not pass unnoticed.</summary>
    public void RefuseUnread()
    {
        if (_options.Keys.FirstOrDefault(name => !_asked.Contains(name)) is { } unread)
        {
            var known = string.Join(", ", _asked.Order().DefaultIfEmpty("none"));
            throw new CannotStartException($"The option --{unread} means nothing here. Known are: {known}.");
        }
    }
}
