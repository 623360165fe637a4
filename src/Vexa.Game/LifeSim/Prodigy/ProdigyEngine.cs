namespace Vexa.Game.LifeSim;

/// <summary>Keeps the career's prodigy.</summary>
public sealed class ProdigyEngine
{
    public const string PREFS_PRODIGY = nameof(PREFS_PRODIGY);

    private ProdigyCharacter? currentCharacter;

    public static ProdigyEngine GetInstance() => GameWorld.Current.CareerSingle<ProdigyEngine>();

    /// <summary>Nothing before the player has created one.</summary>
    public ProdigyCharacter? GetCharacter() => currentCharacter ??= DataContainer.Instance.DataSaver.Load<ProdigyCharacter>(PREFS_PRODIGY, true);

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
