namespace Vexa.Game.LifeSim;

/// <summary>Keeps the career's prodigy.</summary>
public sealed class ProdigyEngine
{
    public const string PREFS_PRODIGY = nameof(PREFS_PRODIGY);

    private static readonly TimeSpan RestTime = TimeSpan.FromHours(12);

    private ProdigyCharacter? currentCharacter;

    public static ProdigyEngine GetInstance() => GameWorld.Current.CareerSingle<ProdigyEngine>();

    /// <summary>Nothing before the player has created one.</summary>
    public ProdigyCharacter? GetCharacter() => currentCharacter ??= DataContainer.Instance.DataSaver.Load<ProdigyCharacter>(PREFS_PRODIGY, true);

    /// <summary>The prodigy rests for half a day between two of his games, on the player's clock.</summary>
    public bool HasGameReady(PlayerProfile profile) =>
        !profile.HasPlayedProdigy
        && GetCharacter() is { } character
        && GameWorld.Current.Clock.GetLocalNow().DateTime - character.NextGameTime >= RestTime;

    public void ImportGameSave(ProdigyCharacter character)
    {
        currentCharacter = character;
        DataContainer.Instance.DataSaver.Save(PREFS_PRODIGY, character, true);
    }

    /// <summary>
    /// Whether a coach who has already raised a prodigy may raise another: only in careers that stay offline, and, when
    /// <paramref name="checkForPlayers"/>, only while none of them still plays.
    /// </summary>
    public bool CanHaveFabulousPlayer(PlayerProfile profile, BasketballSeason season, MinorTeam? minorTeam, bool checkForPlayers)
    {
        SeasonConfig config = season.GetSeasonConfig();
        bool isPlaying = checkForPlayers
            && (season.ListTeams.SelectMany(team => team.ListPlayers).Any(player => player.IsProdigy)
                || minorTeam?.GetListPlayers<BasketballPlayer>().Exists(player => player.IsProdigy) == true);
        return !isPlaying
            && profile.HasPlayedProdigy
            && !config.IsGodMode
            && (!config.CanPlayMpMode || !string.IsNullOrEmpty(config.ScenarioId));
    }
}
