/*
 * Fills a bottom sheet with one prospect's data and passes the coach's clicks on as events.
 * `SetPlayer` has to run before the buttons mean anything, and again whenever the draft moves on,
 * as the sheet does not watch the room itself. The sheet neither picks nor reveals anybody: `Act`
 * hands the selected player to the subscribers, and they change the draft. Values that depend on a
 * report stay hidden until the file is revealed.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>All that is known of one prospect. On draft day he is picked here, or looked at for training points.</summary>
public sealed partial class DraftDetailsDialog : GameBottomSheet
{
    public DraftDetailsDialog()
    {
        InitializeComponent();
        CloseButton.Click += (_, _) => Hide(true);
        // The event is read at the moment of the click, so handlers that subscribe after
        // construction are called too.
        RevealButton.Click += (_, _) => Act(Revealed);
        DraftButton.Click += (_, _) => Act(Drafted);
        UniversityButton.Click += (_, _) => Act(UniversityOpened);
    }

    public event Action<BasketballPlayer>? Drafted;

    public event Action<BasketballPlayer>? Revealed;

    public event Action<BasketballPlayer>? UniversityOpened;

    /// <summary>
    /// Set by `SetPlayer` and not cleared when the sheet closes, which is why `Act` also asks
    /// whether the sheet is open.
    /// </summary>
    public BasketballPlayer? SelectedPlayer { get; private set; }

    /// <param name="room">Says what can be done with him now; a prospect who was picked can only be looked at.</param>
    /// <param name="isCoachAsked">The draft waits for the coach's pick.</param>
    public void SetPlayer(BasketballTeam coachTeam, BasketballDraftRoom room, BasketballPlayer player, bool isCoachAsked, bool canSeeUniversity)
    {
        // The file holds what is known of him, while the player holds the real values. Whatever is
        // secret has to be checked against `file.IsRevealed` before it is shown.
        ProspectFile file = room.GetFile(player);
        SelectedPlayer = player;
        PlayerPortrait.Source = TeamUiUtils.GetPortrait(player, null);
        PlayerName.Text = player.Name;
        Position.Position = player.Position;
        Origin.Text = DraftTexts.GetOrigin(player);
        PlayerTitle.Text = DraftTexts.GetTitle(file.Title);
        // Without a title the label would still take up its place, so it is hidden.
        PlayerTitle.IsVisible = PlayerTitle.Text.Length > 0;
        RatingLabel.Text = file.IsRevealed ? Figures.Whole(file.Rating) : "?";
        PotentialLabel.Text = file.IsRevealed ? Figures.Potential(player) : "?";
        PlayerDescription.Text = file.IsRevealed ? DraftTexts.GetReport(coachTeam, file) : GetString("draft_not_scouted");
        // The enum's number is the index into the translated array, so both must keep the same
        // order, and each value needs an entry in every language. The same goes for archetypes and
        // accuracy levels below.
        ProjectedRoundLabel.Text = GetStringArray("draft_projections")[(int)file.Projection];
        // The archetype has its own unknown state, a null, and does not depend on whether the file
        // is revealed.
        ArchetypeLabel.Text = file.Archetype is { } archetype ? GetStringArray("draft_archetypes")[(int)archetype] : GetString("draft_archetype_unknown");
        AccuracyLabel.Text = file.IsRevealed ? GetStringArray("scouting_accuracy_levels_short")[(int)file.Accuracy] : GetString("draft_archetype_unknown");
        NoScoutLayout.IsVisible = !file.HasScout;
        // The label is seen only if no scout is assigned to the file. It then tells a revealed
        // prospect, whose report is the coach's own, from one nobody has looked at.
        NoScoutLabel.Text = GetString(file.IsRevealed ? "draft_own_report" : "draft_no_scout");
        UniversityButton.IsVisible = canSeeUniversity;
        UpdateUniversitySpecialtiesUi(player);
        ShowSkills(player);
        UpdateButtons(room, file, isCoachAsked);
    }

    private void UpdateButtons(BasketballDraftRoom room, ProspectFile file, bool isCoachAsked)
    {
        BasketballPlayer player = file.Player;
        // Both buttons need the draft day and a prospect who is still in the class. Once he is
        // picked, he leaves the list and the sheet becomes read-only.
        bool canStillBeHad = room.IsDraftDay && room.DraftClass.ListPlayers.Contains(player);
        RevealButton.IsVisible = canStillBeHad && !file.IsRevealed;
        // Visible and enabled are decided apart: an unrevealed prospect keeps the button even if
        // the room refuses the reveal, and the tooltip then gives the reason.
        RevealButton.IsEnabled = room.CanReveal(player);
        RevealButton.Content = GetString("draft_reveal", DraftClass.DraftRevealPrice);
        ToolTip.SetTip(RevealButton, room.CanReveal(player) ? null : GetString("draft_reveal_too_expensive"));
        DraftButton.IsVisible = canStillBeHad;
        // Before the coach's turn the button stays in sight but disabled, with a tooltip that asks
        // him to wait.
        DraftButton.IsEnabled = isCoachAsked;
        DraftButton.Content = GetString("draft_action", player.Name);
        ToolTip.SetTip(DraftButton, isCoachAsked ? null : GetString("draft_wait_for_turn"));
    }

    private void ShowSkills(BasketballPlayer player)
    {
        // The same sheet is filled repeatedly, so without clearing, four more grades would be
        // added at each call.
        Skills.Children.Clear();
        Skills.Children.AddRange(
        [
            CreateSkill("draft_shooting", BasketballRatingHelper.GetShootingRating(player)),
            CreateSkill("draft_rebounds", BasketballRatingHelper.GetReboundsRating(player)),
            CreateSkill("draft_passing", BasketballRatingHelper.GetPassingRating(player)),
            CreateSkill("draft_defense", BasketballRatingHelper.GetDefenseRating(player)),
        ]);
    }

    private DockPanel CreateSkill(string key, int rating)
    {
        LetterChip grade = new() { Grade = BasketballRatingHelper.GetRatingLetter(rating) };
        DockPanel.SetDock(grade, Dock.Right);
        // The grade has to be the first child: a `DockPanel` gives its last child the remaining
        // space, which here is the skill's name.
        return new DockPanel { Children = { grade, new TextBlock { Text = GetString(key), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center } } };
    }

    /// <summary>A university tells its friends what it teaches best.</summary>
    private void UpdateUniversitySpecialtiesUi(BasketballPlayer player)
    {
        // Without a known university the label is hidden and keeps its former text.
        UniversityData? university = UniversityEngine.GetInstance().GetUniversityById(player.UniversityId);
        UniversitySpecialtiesLabel.IsVisible = university is not null;
        // This pattern also requires a university, so the branch below is left with those of which
        // at least one strategy is known.
        if (university is { KnowsFirstStrategy: false, KnowsSecondStrategy: false })
        {
            UniversitySpecialtiesLabel.Text = university.GetSilenceOnSpecialties();
        }
        else if (university is not null)
        {
            string[] specialties = GetStringArray("draft_university_specialties");
            string unknown = GetString("university_coach_status_unknown");
            // Each half is decided for itself. If only the first strategy is known, the text names
            // that specialty and puts the word for unknown in the second place.
            UniversitySpecialtiesLabel.Text = GetString(
                "draft_university_teaches_best",
                university.KnowsFirstStrategy ? specialties[university.FirstStrategy] : unknown,
                university.KnowsSecondStrategy ? specialties[university.SecondStrategy] : unknown);
        }
    }

    /// <summary>
    /// The common path of the buttons that act on the prospect. A click that arrives when the sheet
    /// is closed or has no player yet does nothing.
    /// </summary>
    private void Act(Action<BasketballPlayer>? action)
    {
        if (IsOpen && SelectedPlayer is { } player)
        {
            action?.Invoke(player);
        }
    }
}
