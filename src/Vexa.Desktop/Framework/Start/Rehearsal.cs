using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Whatever runs for the first time is slow. So while the player reads the message on the loading screen, the largest screens are shown
/// once behind it, and open at once when he asks for them.
/// </summary>
public static class Rehearsal
{
    /// <param name="stage">A place in the window that isn't seen.</param>
    public static async Task Run(Panel stage, BasketballSeason season)
    {
        // Unseen buttons must not hear Enter, nor the keys that press them from anywhere.
        stage.IsEnabled = false;
        foreach (Type type in ScreenManager.Instance.Registry.ListScreens.Where(type => type.IsAssignableTo(typeof(IRehearsed))))
        {
            try
            {
                await Show(type, stage, season);
            }
            catch (Exception exception)
            {
                // Nobody has seen it; the screen itself will tell when it is opened.
                Logger.LogException(exception);
            }
            finally
            {
                stage.Children.Clear();
            }
        }
    }

    /// <summary>The coach's team against its next opponent: the portraits of both are drawn then, too.</summary>
    public static BasketballGame FindMatch(BasketballSeason season)
    {
        BasketballTeam own = CoachTeam.Find() ?? season.ListTeams[0];
        BasketballGameScore? today = season.isOffseason ? null : season.GetTodayTeamGameScore(own.id);
        BasketballTeam opponent = season.GetTeamById(today?.GetOpponentId(own.id))
            ?? season.ListTeams.First(team => team.id != own.id);
        return FriendlyMatch.OnTheStreet(season, own, RecordCopy.Of(opponent), false);
    }

    private static async Task Show(Type type, Panel stage, BasketballSeason season)
    {
        AbstractScreen screen = (AbstractScreen)Activator.CreateInstance(type)!;
        stage.Children.Add(screen);
        ((IRehearsed)screen).Rehearse(season);
        await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.Background);
    }
}
