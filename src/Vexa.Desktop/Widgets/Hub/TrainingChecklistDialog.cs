/*
 * A popup that lists the checklist items on offer and takes the player to the one he clicks. Show
 * remembers the calling screen and builds the cells anew, so IsOffered judges the career as it
 * stands at each opening. Each cell hands its item back to OnNavigateToPageClick, where the item's
 * type decides what happens, mostly through the remembered screen.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Ways to a better team, each a step from here. The list waits for the player to come back.</summary>
public sealed class TrainingChecklistDialog : GamePopup
{
    private readonly StackPanel items = new() { Margin = new(-12, 0) };
    private AbstractScreen? parent;

    public TrainingChecklistDialog()
    {
        DialogWidth = 560;
        Title = GetString("training_checklist_title");
        Content = new ScrollViewer { Content = items };
        AddButton(GetString("close"));
    }

    public void Show(AbstractScreen parentScreen)
    {
        parent = parentScreen;
        // The panel outlives a single showing, so without this a second one would list the items
        // twice.
        items.Children.Clear();
        items.Children.AddRange(GameAssets.Get<TrainingChecklist>().ListItems.Where(IsOffered).Select(item => new TrainingChecklistCell(item, () => OnNavigateToPageClick(item))));
        Show();
    }

    /// <summary>Only ways whose goal exists.</summary>
    private static bool IsOffered(TrainingChecklistItem item) => item.Type switch
    {
        TrainingChecklistItem.TrainingType.LINK => FindScreen(item) != typeof(DraftScoutsScreen) || Career.Mode.HasDraft,
        TrainingChecklistItem.TrainingType.MINOR_TEAM => Career.Mode is { LeadsTeam: true, HasMinorTeam: true },
        TrainingChecklistItem.TrainingType.DAILY_BONUS => BasketballDataContainer.Instance.GetSeason() is { } season && DailyBonus.IsOffered(season),
        TrainingChecklistItem.TrainingType.MP => BasketballDataContainer.Instance.GetSeason() is { } season && CareerGates.CanPlayMp(season),
        _ => true,
    };

    private static Type? FindScreen(TrainingChecklistItem item) => ScreenManager.Instance.Registry.Find(item.Link);

    private void OnNavigateToPageClick(TrainingChecklistItem item)
    {
        // The screen is known only once Show has been given one; until then a click has nowhere to
        // lead.
        if (parent is not { } screen)
        {
            return;
        }

        switch (item.Type)
        {
            case TrainingChecklistItem.TrainingType.LINK or TrainingChecklistItem.TrainingType.MINOR_TEAM:
                // Both types find their goal by Link, so an item of either needs a Link that the
                // registry knows.
                screen.NavigateToScreen(FindScreen(item)!);
                break;
            // On a screen that is no IDailyBonusHost no case matches and the click does nothing.
            // This is the one case that calls Hide itself, before the host takes over.
            case TrainingChecklistItem.TrainingType.DAILY_BONUS when screen is IDailyBonusHost hub:
                Hide();
                hub.OnDailyBonusClick();
                break;
            case TrainingChecklistItem.TrainingType.MP:
                screen.GoToMpMode(screen.ScreenManager, null, null);
                break;
            case TrainingChecklistItem.TrainingType.HTTP:
                OpenLink(item.HttpLink);
                break;
            case TrainingChecklistItem.TrainingType.SUPPORT:
                screen.OnSupportClick();
                break;
            case TrainingChecklistItem.TrainingType.APP_STORE:
                OpenLink(AppConsts.GameLink);
                break;
        }
    }
}
