/*
 * Gathers the screen names that checklist, tutorial, help messages and studio messages refer to,
 * and looks them up in the screen registry. A name that was misspelt or whose screen was renamed
 * fails here, not when a player follows the link.
 */
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests;

/// <summary>What only the window can check of assets/Data.</summary>
public sealed class DataCheckTests
{
    [AvaloniaFact]
    public void Every_screen_that_data_names_exists()
    {
        using DesktopWorld world = new();
        IEnumerable<string> links =
        [
            .. GameAssets.Get<TrainingChecklist>().ListItems.Select(item => item.Link).Where(link => link.Length > 0),
            .. GameAssets.Get<TutorialSteps>().ListSteps.SelectMany(step => step.ListScreens.Concat(step.OtherTexts.Keys)),
            .. GameAssets.Get<AlfredHelpMessages>().ListMessages.Select(message => message.ReferenceId),
            .. ListStudioActions().Where(action => action.ButtonAction == InAppMessageAction.ActionType.Screen).Select(action => action.ButtonActionLink),
        ];

        // Find returns null for an unknown name, so a single such link fails the test.
        Assert.DoesNotContain(links, link => ScreenManager.Instance.Registry.Find(link) is null);
    }

    /// <summary>
    /// Joins the actions of ordinary and weekly messages. Both kinds need a list of actions, as
    /// null would throw here.
    /// </summary>
    private static IEnumerable<InAppMessageAction> ListStudioActions()
    {
        StudioMessages studio = GameAssets.Get<StudioMessages>();
        return studio.ListMessages.Concat(studio.ListWeeklyMessages).SelectMany(message => message.ListActions!);
    }
}
