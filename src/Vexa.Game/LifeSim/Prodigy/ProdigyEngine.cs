namespace Vexa.Game.LifeSim;

/// <summary>Raises the career's prodigy, from his first day at school to his first in the coach's team.</summary>
public sealed partial class ProdigyEngine
{
    public const string PREFS_PRODIGY = nameof(PREFS_PRODIGY);

    private static readonly TimeSpan RestTime = TimeSpan.FromHours(12);

    private ProdigyCharacter? currentCharacter;

    public static ProdigyEngine GetInstance() => GameWorld.Current.CareerSingle<ProdigyEngine>();

    public ProdigyMetadata ProdigyMetadata => GameAssets.Get<ProdigyMetadata>();

    private static DateTime Now => GameWorld.Current.Clock.GetLocalNow().DateTime;

    /// <summary>Nothing before the player has created one.</summary>
    public ProdigyCharacter? GetCharacter() => currentCharacter ??= DataContainer.Instance.DataSaver.Load<ProdigyCharacter>(PREFS_PRODIGY, true);

    /// <summary>The prodigy rests for half a day between two of his games, on the player's clock.</summary>
    public bool HasGameReady(PlayerProfile profile) =>
        !profile.HasPlayedProdigy
        && GetCharacter() is { } character
        && GameWorld.Current.Clock.GetLocalNow().DateTime - character.NextGameTime >= RestTime;

    /// <summary>Without a character the stored one is forgotten.</summary>
    public void SaveProdigy()
    {
        if (currentCharacter is null)
        {
            DataContainer.Instance.DataSaver.Delete(PREFS_PRODIGY, true);
        }
        else
        {
            DataContainer.Instance.DataSaver.Save(PREFS_PRODIGY, currentCharacter, true);
        }
    }

    public void ImportGameSave(ProdigyCharacter character)
    {
        currentCharacter = character;
        SaveProdigy();
    }

    public ProdigyCharacter CreateCharacter(int position, string firstName, string lastName)
    {
        const int minutesToFirstGame = 5;
        ProdigyCharacter character = new()
        {
            FirstName = firstName.Trim(),
            Name = lastName.Trim(),
            Position = position,
            University = ProdigyMetadata.HighSchoolName,
            NextGameTime = Now.AddMinutes(minutesToFirstGame),
            ListOwnedItemsId = [ProdigyMetadata.InitialItemId],
            ListEquipedItems = [ProdigyMetadata.InitialItemId],
        };
        character.AddSkillPoints(-GetNextSkillLevelPrice(character.Skill1));
        character.ImproveSkill(0, 1);
        currentCharacter = character;
        GeneratePlayerEntourage(character);
        GenerateShopItems(character);
        return character;
    }

    /// <summary>Takes him to the next year, with new teammates.</summary>
    public void StartNextYear(ProdigyCharacter character)
    {
        character.StartNextYear();
        GeneratePlayerEntourage(character);
        SaveProdigy();
    }

    public void OnUniversityPicked(ProdigyCharacter character, string universityName, string coachName)
    {
        character.University = universityName;
        character.EntourageCoachName = coachName;
        SaveProdigy();
    }

    /// <summary>He joins the coach's team as what he has become, and whoever shares his life comes along. The caller stores the season.</summary>
    public BasketballPlayer EndProdigy(ProdigyCharacter character, BasketballTeam coachTeam, PlayerProfile playerProfile)
    {
        const double coefficient = 1.1;
        const int age = 21;
        const int potential = 5;
        const int contractYears = 2;
        const int popularityForOne = 10;
        const int mostPopularity = 5;
        for (int skill = 0; skill < SkillsCount; skill++)
        {
            character.ImproveSkill(skill, GetItemsBonus(character, skill));
        }

        BasketballPlayer player = BasketballPlayer.GeneratePlayer(character.Name ?? "", character.Position, SportsPlayer.PLAYER_LEVEL_ROOKIE, coefficient);
        player.FirstName = character.FirstName ?? "";
        player.age = age;
        player.potential = potential;
        player.Gender = coachTeam.ListPlayers.FirstOrDefault()?.Gender ?? player.Gender;
        player.AddPopularity(Math.Min(mostPopularity, character.Popularity / popularityForOne));
        player.CalculateBaseStats();
        player.SetStatsFromProdigy(character);
        player.currentContract = new SportsContract(contractYears, 0, false, false);
        coachTeam.AddNewPlayer(player, false);
        if (character.LoveLevel > 0 && character.EntourageGirlfriend is { } partner)
        {
            ArdanEngine.GetInstance().AddGirlfriendFromProdigy(player, partner);
        }

        playerProfile.OnProdigyReceived();
        currentCharacter = null;
        SaveProdigy();
        DataContainer.Instance.SavePlayer(playerProfile);
        return player;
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

    /// <summary>Teammates change every year. Friend and partner stay, a coach until there is another one.</summary>
    private static void GeneratePlayerEntourage(ProdigyCharacter character)
    {
        const int teammates = 3;
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        bool isFemale = character.IsFemale();
        if (character.Level == 0)
        {
            character.EntourageBestFriend = NpcRules.DrawFirstName(words, isFemale);
            character.EntourageCoachName = words.ListLastNames.GenerateText();
        }

        if (character.LoveLevel == 0)
        {
            character.EntourageGirlfriend = NpcRules.DrawFirstName(words, isFemale: true);
        }

        character.ListEntourageTeammates = [.. Enumerable.Range(0, teammates).Select(_ => NpcRules.DrawFirstName(words, isFemale))];
    }
}
