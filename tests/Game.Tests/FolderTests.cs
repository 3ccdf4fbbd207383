/*
 * Reads the C# sources under src as plain text and holds the folders of a project to a fixed
 * order. The theory first checks that its list names exactly the folders on disk, then searches
 * their files for namespaces of the same project that stand later in the list. The order of the
 * names is therefore the rule itself: a new folder has to be put after all it uses.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Vantrel.Game.Tests;

/// <summary>The compiler guards the walls between projects; these keep the folders inside them from growing into a knot.</summary>
public sealed class FolderTests
{
    [Theory]
    [InlineData("Framework", "Sdks Panels Kernel Utilities Privacy Analytics RemoteConfig Purchasing UserValue CoreEvents Experiments")]
    [InlineData(
        "Game",
        "Core Tracking Lives Model Session Ads Shop Screens Logic Events LevelScene Boosters Home Debugging Connectors Launch")]
    [InlineData(
        "Content",
        "Embedded Tables Art Effects Kit Ads Privacy Items Models Shop Configuration Sounds Views Boosters Stages DebugTools")]
    public void A_folder_uses_only_those_before_it(string project, string folders)
    {
        var root = Path.Combine(Sources(), project);
        var order = folders.Split(' ');
        Assert.Equal(order.Order(), Directory.GetDirectories(root).Select(Path.GetFileName).Order());

        // With Sdks at 0 and Panels at 1, a file in Sdks that mentions Vantrel.Framework.Panels is
        // reported, since 1 > 0. A name that is not in the list gets index -1 and so is passed
        // over. Comments and strings count as mentions too, because the match runs on raw text.
        var wrongWay =
            from folder in order
            from file in Directory.GetFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories)
            from Match mention in Regex.Matches(File.ReadAllText(file), $@"Vantrel\.{project}\.(\w+)")
            let used = mention.Groups[1].Value
            where order.IndexOf(used) > order.IndexOf(folder)
            select $"{Path.GetRelativePath(Sources(), file).Replace('\\', '/')} uses {used}";
        Assert.Empty(wrongWay);
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the folder is found whatever the
    /// working directory, but the sources must still be there when the tests run.
    /// </summary>
    private static string Sources([CallerFilePath] string thisFile = "") => Path.GetFullPath("../../src", Path.GetDirectoryName(thisFile)!);
}
