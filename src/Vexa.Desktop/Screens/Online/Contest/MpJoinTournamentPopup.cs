/*
 * Asks for a franchise and hands back its id. Show fills the list with one button for each
 * franchise that the player may choose and then waits in Ask; a click on a row ends this through
 * Answer. The -1 given to the base class stands for no choice. Rows are added without clearing the
 * list, so a popup serves for one showing.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Asks for which franchise the player wants to play this week. Whoever stays earns more with each game.</summary>
public sealed class MpJoinTournamentPopup : QuestionPopup<int>
{
    /// <summary>
    /// Limits only the bonus that the hint promises.
    /// </summary>
    private const int MostFidelity = 5;

    private readonly StackPanel franchises = new();

    public MpJoinTournamentPopup()
        : base(-1)
    {
        DialogWidth = 560;
        Title = GetString("mp_contest_choose");
        XYFocus.SetNavigationModes(franchises, XYFocusNavigationModes.Keyboard);
        Content = franchises;
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the place of the chosen one in the catalogue, or -1. The player's own comes first; private ones have a door of their own.</summary>
    public Task<int> Show(StudioUser user, MpTournament tournament, MpFranchises catalogue)
    {
        // Sorting by a truth value in descending order puts the player's own franchise first; the
        // sort is stable, so the others keep the order of the catalogue.
        franchises.Children.AddRange(catalogue.ListFranchises
            .Where(franchise => !franchise.IsPrivate || franchise.Id == user.FranchiseId)
            .OrderByDescending(franchise => franchise.Id == user.FranchiseId)
            .Select(franchise => CreateRow(franchise, GetHint(franchise, user, tournament), franchise.Id == user.FranchiseId)));
        return Ask();
    }

    /// <summary>
    /// The own franchise is tested first, so its hint wins even if it also lost last time. It
    /// promises one more than the present bonus: 3 becomes 4, while 5 stays 5.
    /// </summary>
    private string GetHint(MpFranchise franchise, StudioUser user, MpTournament tournament) =>
        franchise.Id == user.FranchiseId ? GetString("mp_contest_pick_franchise_hint_main", franchise.Name, Math.Min(MostFidelity, user.FranchiseFidelityBonus + 1))
        : franchise.Id == tournament.LastFranchiseLoser ? GetString("mp_contest_pick_franchise_hint_loser")
        : GetString("mp_contest_pick_franchise_hint_neutral", franchise.Name);

    private Button CreateRow(MpFranchise franchise, string hint, bool isOwn)
    {
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new TextBlock { Text = franchise.Name, Classes = { "body", "strong" } }, new TextBlock { Text = hint, Classes = { "body", "small", "second" } } },
        };
        // The own franchise is the default button, so Enter picks it; without one among the rows
        // there is no default.
        Button row = new()
        {
            Name = "Franchise" + franchise.Id,
            Classes = { "menu-item" },
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Padding = new Thickness(12, 8),
            IsDefault = isOwn,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 14,
                Children = { new PictureView { Source = new EmblemPicture(EmblemDesign.Of(franchise)), Width = 40, Height = 40 }, words },
            },
        };
        // The content is a panel of picture and texts, so a screen reader gets name and hint as
        // one phrase.
        AutomationProperties.SetName(row, $"{franchise.Name}, {hint}");
        row.Click += (_, _) => Answer(franchise.Id);
        return row;
    }
}
