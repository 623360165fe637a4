/*
 * Shows the player's guild as twelve letter boxes in three rows of four. OnNavigateTo paints the
 * guild from the cache, if it is there, and LoadGuildDetails then fetches it with its members and
 * paints again. Both go through UpdateUi, which draws whatever selectedGuild holds at that moment.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The letter boxes of the house in which the player lives: one for each coach, and those that are still free.</summary>
public sealed partial class MpGuildDetailsScreen : AbstractMpScreen
{
    private const int BoxesCount = 12;
    private const int BoxesInRow = 4;
    private static readonly Rect FirstBox = new(28, 0, 282, 228);
    private static readonly Vector Step = new(298, 252);

    private MpGuild? selectedGuild;

    public MpGuildDetailsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_GUILD_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (CurrentMpProfile?.GuildId is not { } guildId)
        {
            Finish(true);
            return;
        }

        selectedGuild = Studio.GetGuildById(guildId);
        UpdateUi();
        LoadGuildDetails(guildId).Watch();
    }

    /// <summary>What was seen before stays when the studio can't be asked.</summary>
    private async Task LoadGuildDetails(string guildId)
    {
        MpGuild? guild = await StudioApi.GetGuildById(GetSessionId(), guildId, withMembers: true).OrNothing();
        // Kept and cached before the wait below, so a good reply isn't lost if the page is never
        // seen again.
        if (guild is { Success: true })
        {
            selectedGuild = guild;
            Studio.AddGuildToCache(guild);
        }

        if (!await WaitUntilSeen())
        {
            return;
        }

        // A failed request is reported, but closes the page only when there is no cached guild to
        // fall back on.
        if (guild is not { Success: true })
        {
            DisplayMpError(guild);
        }

        if (selectedGuild is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        // A guild that came without its list of members can't be drawn, so the page stays as it is
        // until one with members arrives.
        if (selectedGuild is not { ListMembers: { } members } guild)
        {
            return;
        }

        ToolbarTitle.Text = guild.GuildName;
        (TagButton.Content, TagButton.IsVisible) = (guild.GuildTag, true);
        MembersCount.Text = GetString("guild_count", members.Count);
        Boxes.Children.Clear();
        for (int i = 0; i < BoxesCount; i++)
        {
            // The loop counts boxes and not members: with five members, indexes 0 to 4 get a name
            // and 5 to 11 are free.
            Control box = i < members.Count ? CreateBox(members[i]) : LetterBoxes.CreateFree();
            // The remainder gives the column and the quotient the row: index 6 is column 2 of row
            // 1, so its box stands at 28 + 2 * 298 = 624 across and 252 down.
            Boxes.Add(box, FirstBox.Translate(new Vector(Step.X * (i % BoxesInRow), Step.Y * (i / BoxesInRow))));
        }
    }

    private Button CreateBox(StudioUser member)
    {
        // The player's own box takes the club from his game, if he has one, and not what the
        // studio says about him.
        bool isOwn = member.GamerTag == CurrentMpProfile?.GamerTag;
        Button box = LetterBoxes.Create(member, isOwn && CoachTeam is { } own ? own : CoachWindow.GetClub(member), isOwn);
        box.Click += (_, _) => MpProfilePopup.Open(this, member);
        return box;
    }

    private async void OnTagClick(object? sender, RoutedEventArgs e) => await CopyToClipboard(selectedGuild?.GuildTag ?? "", "guild_tag_copied");

    private void OnTalkClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpBlacktopStreetScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
