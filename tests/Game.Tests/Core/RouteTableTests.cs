/*
 * Pins down how RouteTable picks a pattern for a path, fills the location's parameters and turns
 * them into a load address, and how a query stores lists. Match has to come before
 * ParseLoadAddress, which needs the parameters that Match writes into the location.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Tests.Core;

public sealed class RouteTableTests
{
    /// <summary>
    /// Patterns are added from left to right, and the order counts: /a/:x before /a/b sends /a/c to
    /// Views/a/b, the reverse order to Views/a/c. A star takes the rest of the path, so what
    /// follows it in the pattern has no effect, and a query stays out of the address.
    /// </summary>
    [Theory]
    [InlineData("/Pause /:From/SelectBoosters", "/Pause", "Views/Pause")]
    [InlineData("/Pause /:From/SelectBoosters", "/Pause/SelectBoosters", "Views/Pause/SelectBoosters")]
    [InlineData("/:From/SelectBoosters /Pause", "/Home", null)]
    [InlineData("/PropsNotEnough/:Props", "PropsNotEnough/Magnet?Price=100", "Views/PropsNotEnough/Magnet")]
    [InlineData("/a/b /a/:x", "/a/c", "Views/a/c")]
    [InlineData("/a/:x /a/b", "/a/c", "Views/a/b")]
    [InlineData("/Help/*Page/ignored", "/Help/Hats/Blue", "Views/Help/Hats/Blue")]
    [InlineData("/Pause", "/Pause/Deeper", null)]
    public void A_path_leads_to_the_address_of_its_first_matching_pattern(string patterns, string path, string? address)
    {
        var table = new RouteTable();
        Array.ForEach(patterns.Split(' '), pattern => table.Add(pattern));
        RouteLocation location = path;

        var isMatched = table.Match(location, out var record);

        Assert.Equal(address, isMatched ? RouteTable.ParseLoadAddress(location.Params, record.LoadAddress) : null);
    }

    [Fact]
    public void Matching_keeps_the_callers_own_parameters()
    {
        var table = new RouteTable();
        table.Add("/:From/Store");
        var location = new RouteLocation("/Home/Store") { Params = { ["scene"] = "gold" } };

        table.Match(location, out _);

        Assert.Equal(("gold", "Home"), (location.Params["scene"], location.Params["From"]));
    }

    [Fact]
    public void A_removed_route_matches_nothing_until_it_is_added_again()
    {
        var table = new RouteTable();
        table.Add("/Settings");
        // A pattern can stand in the table once; adding it again throws until Remove has taken it
        // out.
        Assert.Throws<ArgumentException>(() => table.Add("/Settings"));

        table.Remove("/Settings");
        Assert.False(table.Match("/Settings", out _));

        table.Add("/Settings");
        Assert.True(table.Match("/Settings", out _));
    }

    [Fact]
    public void A_query_reads_back_lists_and_survives_bad_text()
    {
        var query = Router.CreateQuery(("NextLevel", 5));
        Assert.Equal("/GameVictory?NextLevel=5", new RouteLocation("/GameVictory", query).FullPath);

        query.AddArray("Counts", [1, 2]);
        query.Add("Counts", "3,x");

        // Add under the same key extends the list, and the unreadable "x" becomes 0 instead of
        // failing.
        Assert.Equal([1, 2, 3, 0], query.GetIntArray("Counts"));
        Assert.Empty(query.GetStringArray("Missing"));
        Assert.False(query.TryGetBool("NextLevel", out _));
    }
}
