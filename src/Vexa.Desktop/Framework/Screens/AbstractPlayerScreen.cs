using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The base of every screen that works on the current career. Season, team and coach are asked for at every use: another career may have
/// been loaded since.
/// </summary>
public abstract partial class AbstractPlayerScreen : AbstractScreen
{
    protected static PlayerProfile? PlayerProfile => AtRest(DataContainer.Instance).GetPlayer();

    protected static BasketballSeason? Season => AtRest(BasketballDataContainer.Instance).GetSeason();

    protected static BasketballTeam? CoachTeam => Season?.GetTeamById(DataContainer.Instance.GetPlayerTeamId());

    /// <summary>Debug builds expect it, and tests.</summary>
    internal static bool IsRestExpected { get; set; } =
#if DEBUG
        true;
#else
        false;
#endif

    /// <summary>
    /// To be asked by whoever has waited, for an answer or a while: the player may have gone elsewhere since, and days may be passing.
    /// </summary>
    protected bool IsOnTop => ScreenManager.CurrentScreen == this && !GameWorld.Current.IsBusy;

    /// <summary>Whether the tour speaks up as soon as the screen opens; a screen that sets this to false starts it itself.</summary>
    protected bool CanAutoInitTutorial { get; init; } = true;

    /// <summary>Derived screens call this first.</summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (CanAutoInitTutorial && CoachTeam is { } team)
        {
            TutorialView.Instance.InitIfNeeded(team, GetType().Name);
        }
    }

    public static bool HasGameInProgress() => BasketballDataContainer.Instance.GetCurrentGame() is not null;

    /// <summary>Whether the coach has to finish his match first; then he is told so.</summary>
    /// <param name="key">The text that tells it.</param>
    /// <param name="name">Who or what is named in it.</param>
    protected bool IsRefusedByGame(string key = "game_in_progress_error", object? name = null)
    {
        if (HasGameInProgress())
        {
            Toast(GetString(key, name));
            return true;
        }

        return false;
    }

    public static BasketballArena3D? GetPc3DArena() => ArenaLayer.Instance.Arena as BasketballArena3D;

    /// <summary>Dresses the arena behind the screen for the team that plays at home; a match is watched from the side.</summary>
    protected static void ShowArena(SportsTeam? home, bool isMatch)
    {
        if (home is not null && GetPc3DArena() is { } arena)
        {
            arena.UpdateUi(home);
            arena.ChangeCameraAngle(isMatch ? ArenaCamera.Sideline : ArenaCamera.Baseline);
        }
    }

    public static void SaveSeason(bool fullSave) => BasketballDataContainer.Instance.SaveSeason(fullSave);

    public static Task SaveSeasonAsync(bool fullSave) => BasketballDataContainer.Instance.SaveSeasonAsync(fullSave);

    public static void SavePlayer() => DataContainer.Instance.SavePlayer();

    /// <summary>Whom an old text names may have left the league since.</summary>
    public void SeePlayerDetails(string? playerId)
    {
        if ((Season?.GetPlayerById(playerId) ?? DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetPlayerById<BasketballPlayer>(playerId)) is { } player)
        {
            SeePlayerDetails(player);
        }
        else
        {
            ToastWithTranslation("mail_player_gone");
        }
    }

    /// <summary>Whoever plays for nobody, or no longer, has a card, too.</summary>
    public void SeePlayerDetails(BasketballPlayer? player) =>
        SeePlayerDetails(Season?.GetPlayerTeamById(player?.Id) ?? Season?.GetFreeAgentsTeam(), player);

    public static void SetDefaultAvatarToPlayer(string playerId, bool isFemale, bool shouldSave)
    {
        if (Season?.GetPlayerById(playerId) is { } player)
        {
            SetDefaultAvatarToPlayer(player, isFemale, shouldSave, true);
        }
    }

    public static bool UnlockAchievement(Milestone milestone, bool save) =>
        Season is { } current && AchievementsEngine.GetInstance().UnlockAchievement(current, milestone, save);

    /// <summary>Tells a developer of a screen that reads what a worker is changing. A player may be lucky.</summary>
    private static T AtRest<T>(T container) => IsRestExpected && GameWorld.Current.IsBusy
        ? throw new InvalidOperationException("A worker changes the career: until it is done, screens show what they have copied.")
        : container;
}
