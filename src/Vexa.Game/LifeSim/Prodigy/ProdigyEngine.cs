namespace Vexa.Game.LifeSim;

/// <summary>Raises the career's prodigy, from his first day at school to his first in the coach's team.</summary>
public sealed partial class ProdigyEngine
{
    public const string PrefsProdigy = "PREFS_PRODIGY";

    public const int LongestName = 16;

    private const int ShortestName = 2;

    private static readonly TimeSpan PatientTime = TimeSpan.FromHours(12);

    private ProdigyCharacter? currentCharacter;

    public static ProdigyEngine GetInstance() => GameWorld.Current.CareerSingle<ProdigyEngine>();

    public ProdigyMetadata ProdigyMetadata => GameAssets.Get<ProdigyMetadata>();

    private static DateTime Now => GameWorld.Current.Clock.GetLocalNow().DateTime;

    /// <summary>Nothing before the player has created one.</summary>
    public ProdigyCharacter? GetCharacter() => currentCharacter ??= DataContainer.Instance.DataSaver.Load<ProdigyCharacter>(PrefsProdigy, true);

    /// <summary>Nobody has looked after him for half a day.</summary>
    public bool IsWaiting(PlayerProfile profile) =>
        !profile.HasPlayedProdigy
        && GetCharacter() is { } character
        && Now - character.NextGameTime >= PatientTime;

    /// <summary>Without a character the stored one is forgotten.</summary>
    public void SaveProdigy()
    {
        if (currentCharacter is null)
        {
            DataContainer.Instance.DataSaver.Delete(PrefsProdigy, true);
        }
        else
        {
            DataContainer.Instance.DataSaver.Save(PrefsProdigy, currentCharacter, true);
        }
    }

    public void ImportGameSave(ProdigyCharacter? character)
    {
        currentCharacter = character;
        SaveProdigy();
    }

    /// <param name="position">0 to 4.</param>
    /// <param name="firstName">As the player typed it.</param>
    /// <param name="lastName">Likewise.</param>
    /// <param name="avatar">His face, which he keeps when he joins the club.</param>
    public ProdigyCharacter CreateCharacter(int position, string firstName, string lastName, string avatar = "")
    {
        const int minutesToFirstGame = 5;
        ProdigyCharacter character = new()
        {
            FirstName = Strings.CleanInput(firstName),
            Name = Strings.CleanInput(lastName),
            Avatar = avatar,
            Position = position,
            University = ProdigyMetadata.HighSchoolName,
            NextGameTime = Now.AddMinutes(minutesToFirstGame),
            ListOwnedItemsId = [ProdigyMetadata.InitialItemId],
            ListEquippedItems = [ProdigyMetadata.InitialItemId],
        };
        character.AddSkillPoints(-GetNextSkillLevelPrice(character.Skill1));
        character.ImproveSkill(0, 1);
        currentCharacter = character;
        GeneratePlayerEntourage(character);
        GenerateShopItems(character);
        return character;
    }

    /// <summary>Names for him and those around him. One that is too short or too long changes nothing.</summary>
    /// <param name="character">Him.</param>
    /// <param name="firstName">As the player typed it, like the other names.</param>
    /// <param name="lastName">His.</param>
    /// <param name="friend">His best friend's.</param>
    /// <param name="partner">Nothing while he loves nobody.</param>
    public bool Rename(ProdigyCharacter character, string firstName, string lastName, string friend, string? partner)
    {
        if (!new[] { firstName, lastName, friend, partner }.OfType<string>().All(CanBeCalled))
        {
            return false;
        }

        (character.FirstName, character.Name, character.EntourageBestFriend) = (Strings.CleanInput(firstName), Strings.CleanInput(lastName), Strings.CleanInput(friend));
        character.EntourageGirlfriend = partner is null ? character.EntourageGirlfriend : Strings.CleanInput(partner);
        SaveProdigy();
        return true;
    }

    public static bool CanBeCalled(string name) => Strings.CleanInput(name).Length is >= ShortestName and <= LongestName;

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
