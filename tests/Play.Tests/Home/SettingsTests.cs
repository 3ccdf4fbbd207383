using System.Web;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Home;

public sealed class SettingsTests
{
    [Fact]
    public void Switches_stay_off_after_a_restart_and_opening_the_screen_reports_no_change()
    {
        using var game = HomeVisit.Begin();
        game.Tap("Settings");
        game.Tap("Sound");

        game.Restart();
        game.Tap("Settings");
        game.Run(1);

        Assert.Equal(("Sound off", "Vibration on"), (LookOf("Sound"), LookOf("Vibration")));
        Assert.Empty(game.Sounds);
        Assert.Single(game.Events, "settings_music_click");

        game.Tap("Vibration");
        game.Restart();
        game.Tap("Settings");
        game.Run(1);
        Assert.Equal(("Sound off", "Vibration off"), (LookOf("Sound"), LookOf("Vibration")));
    }

    /// <summary>What a switch tells the eye. Its knob stands to the right while it is on, and its icon is crossed out while not.</summary>
    private static string LookOf(string name)
    {
        var toggle = Scenes.All<Toggle>().Single(toggle => toggle.Node.Name == name);
        var isKnobRight = toggle.Node.Find("Knob")!.Rect().OnScreen().Center.X > toggle.Rect.OnScreen().Center.X;
        var isCrossedOut = toggle.Node.Find("Icon")!.Require<Image>().OverrideSprite is not null;
        return isKnobRight == isCrossedOut ? $"{name} contradicts itself" : $"{name} {(isKnobRight ? "on" : "off")}";
    }

    [Theory]
    [InlineData("   ", "Please enter a name.")]
    [InlineData("Ann Lee", "Use only A-Z, a-z, 0-9 and _.")]
    [InlineData("Zoë", "Use only A-Z, a-z, 0-9 and _.")]
    [InlineData("Admin_1", "This name is not allowed.")]
    public void A_refused_name_shows_why_and_is_not_kept(string name, string toast)
    {
        using var game = HomeVisit.Begin(profile: player => player.NickName = "Old");
        TypeName(game, name);
        game.Tap("Done");
        game.Run(0.5);
        Assert.Contains(toast, game.Texts);

        game.PressKey(Key.Escape);
        Assert.Equal(("/Settings", "Old"), (game.Route, game.Player.NickName));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_refused_name_can_be_corrected_without_a_click_on_the_field(bool byEnter)
    {
        using var game = HomeVisit.Begin();
        TypeName(game, "Ann!");
        if (byEnter)
            game.PressKey(Key.Enter);
        else
            game.Tap("Done");

        game.PressKey(Key.Backspace);
        game.Type("a");
        game.PressKey(Key.Enter);

        Assert.Equal("Anna", game.Player.NickName);
    }

    [Fact]
    public void An_accepted_name_shows_in_the_settings_and_is_saved()
    {
        using var game = HomeVisit.Begin();
        TypeName(game, "Player_01_and_more_than_fits");
        Assert.DoesNotContain("Type a name", game.Texts);
        game.PressKey(Key.Enter);
        game.Run(1);
        Assert.Equal("/Settings", game.Route);
        Assert.Contains("Player_01_and_mo", game.Texts);

        game.Restart();
        Assert.Equal("Player_01_and_mo", game.Player.NickName);
    }

    private static void TypeName(Playthrough game, string name)
    {
        game.Tap("Settings");
        game.Tap("Edit");
        game.RunUntil(() => game.CanTap("Done"));
        game.Type(name);
    }

    [Fact]
    public void No_text_of_the_system_cuts_the_feedback_mail_or_adds_fields_to_it()
    {
        var machine = new HeadlessPlatform { Model = "A&cc=x@y.example#B" };
        using var game = Playthrough.AtHome(2, new() { Prepare = () => Devices.Install<IPlatform>(machine) });
        game.Tap("Settings");
        game.Tap("Contact us");

        var fields = HttpUtility.ParseQueryString(new Uri(Assert.Single(machine.OpenedLinks)).Query);
        Assert.Equal("subject,body", string.Join(',', fields.AllKeys));
        Assert.StartsWith("\n\n\n———————————————\nYour Device : A&cc=x@y.example#B \nYour System : Headless 1.0\n", fields["body"]);
        Assert.Matches(@"\nDebug Info: 2_150(_\d+[a-z]+)*$", fields["body"]);
    }

    [Fact]
    public void Where_no_mail_program_opens_the_address_can_still_be_read()
    {
        using var game = HomeVisit.Begin();
        game.Tap("Settings");
        game.Tap("Contact us");
        game.Run(5);

        Assert.Contains("Write to us: support@vantrel.example", game.Texts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_privacy_options_are_there_only_where_the_consent_service_asks_for_them(bool isAskedFor)
    {
        using var game = Playthrough.AtHome(2, new() { IsInternal = isAskedFor });

        game.Tap("Settings");
        game.RunUntil(() => game.CanTap("Contact us"));

        Assert.Equal(isAskedFor, game.CanTap("Privacy options"));
    }
}
