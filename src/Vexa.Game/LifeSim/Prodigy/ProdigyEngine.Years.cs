/*
 * Carries the prodigy from one year to the next and at last turns him into a player of the coach's
 * team. Choosing a university or a summer leads through StartNextYear, which moves the character
 * on, renews the people around him and saves. The offered summers are stored with the character,
 * so asking again gives the same offer. JoinClub takes the last step: EndProdigy builds the player
 * and clears currentCharacter, the field that SaveProdigy reads, and then the career is saved.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What ends a year of the prodigy and begins the next, up to the day on which he joins the club.</summary>
public sealed partial class ProdigyEngine
{
    /// <summary>
    /// Levels count from 0, so this is the fourth year.
    /// </summary>
    private const int LastYear = 3;
    private const int UniversitiesToChoose = 3;
    private const int SummersToChoose = 2;

    public bool IsYearOver(ProdigyCharacter character) => character.GamesPlayedThisSeason >= ProdigyMetadata.DaysInSeason;

    /// <summary>There is nothing left to learn before the league.</summary>
    public bool IsGrownUp(ProdigyCharacter character) => character.Level >= LastYear && IsYearOver(character);

    /// <summary>Those that want him after high school.</summary>
    public static List<UniversityMetadata> DrawUniversities()
    {
        // The spread makes a new list, so that shuffling leaves the order of the shared catalogue
        // alone.
        List<UniversityMetadata> universities = [.. UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas];
        universities.Shuffle();
        return [.. universities.Take(UniversitiesToChoose)];
    }

    public void GoToUniversity(ProdigyCharacter character, UniversityMetadata university)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        // The year turns first, because the new entourage may bring a coach's name of its own; the
        // university's coach must be written after it. This step already saves, so a second save
        // below stores the university and coach.
        StartNextYear(character);
        character.University = universities.GetUniversityName(university, null);
        // An unknown id falls back to a coach from the list of universities.
        character.EntourageCoachName = (universities.GetUniversityById(university.Id) ?? universities.GetListUniversities().Sample())?.CoachName;
        SaveProdigy();
    }

    /// <summary>He can always train; what else he can do depends on who he is, and is drawn once a year.</summary>
    public List<ProdigyRandomEventChoice> DrawSummers(ProdigyCharacter character)
    {
        // Filled means already drawn: the stored texts are used again, and coming back does not
        // change the offer.
        if (character.ListOfferedSummers.Count == 0)
        {
            // A summer without conditions fits everybody, since TrueForAll holds for an empty
            // list.
            List<ProdigyRandomEventChoice> summers = ProdigyMetadata.ListSummerChoices.FindAll(summer => summer.ListSummerConditions.TrueForAll(condition => condition.Holds(character)));
            character.ListOfferedSummers = [.. Enumerable.Range(0, SummersToChoose).Select(_ => ToldTexts.GetInstance().Draw(summers, summer => summer.Text).Text)];
            SaveProdigy();
        }

        // Stored texts are matched exactly against the catalogue, so a summer whose text has been
        // edited since drops out of the offer. The order is that of the catalogue, with the
        // workout in front.
        return [ProdigyMetadata.SummerWorkoutChoice, .. ProdigyMetadata.ListSummerChoices.Where(summer => character.ListOfferedSummers.Contains(summer.Text))];
    }

    public void SpendSummer(ProdigyCharacter character, ProdigyRandomEventChoice summer)
    {
        // Rewards come before the new year because the love level they leave decides whether the
        // partner's name is kept or drawn again.
        ApplyEventRewards(character, summer);
        StartNextYear(character);
    }

    public void ApplyEventRewards(ProdigyCharacter character, ProdigyRandomEventChoice choice)
    {
        choice.ListRewards.ForEach(reward => reward.Apply(character));
        // Until this is cleared, GenerateEventIfNeeded keeps returning the same event.
        character.OpenEventId = null;
        SaveProdigy();
    }

    /// <summary>He leaves home for the coach's club, whole or not at all.</summary>
    public static Task<CareerStepResult> JoinClub() => CareerStep.Run(() =>
    {
        // Character, profile and team must all be there; otherwise nothing is changed or saved.
        if (GetInstance().GetCharacter() is { } character
            && DataContainer.Instance.GetPlayer() is { } profile
            && BasketballDataContainer.Instance.GetSeason()?.GetTeamById(profile.TeamId) is { } team)
        {
            GetInstance().EndProdigy(character, team, profile);
            Career.Save(withGameDays: false);
        }

        return Task.CompletedTask;
    });

    /// <summary>He joins the coach's team as what he has become, and whoever shares his life comes along. The caller stores the season.</summary>
    public BasketballPlayer EndProdigy(ProdigyCharacter character, BasketballTeam coachTeam, PlayerProfile playerProfile)
    {
        const double coefficient = 1.1;
        const int age = 21;
        const int contractYears = 2;
        const int popularityForOne = 10;
        const int mostPopularity = 5;
        // What his items add is made part of his skills before SetStatsFromProdigy reads the
        // character. It changes the character himself, so a second pass would add the bonus twice.
        for (int skill = 0; skill < SkillsCount; skill++)
        {
            character.ImproveSkill(skill, GetItemsBonus(character, skill));
        }

        BasketballPlayer player = BasketballPlayer.GeneratePlayer(character.Name ?? "", character.Position, SportsPlayer.PlayerLevelRookie, coefficient);
        (player.FirstName, player.HasChosenName) = (character.FirstName ?? "", true);
        player.Age = age;
        player.Potential = SportsPlayer.MaxPotential;
        // The first player of the team sets the gender; an empty team leaves the generated one.
        player.Gender = coachTeam.ListPlayers.FirstOrDefault()?.Gender ?? player.Gender;
        // Ten points of popularity make one, up to five: 30 gives 3, 80 gives 5.
        player.AddPopularity(Math.Min(mostPopularity, character.Popularity / popularityForOne));
        player.CalculateBaseStats();
        // Comes after the base stats, so that their calculation cannot overwrite what he brings
        // along.
        player.SetStatsFromProdigy(character);
        player.ResetAllCareerStatsForMyPlayer();
        player.AcceptContract(Career.Season!.WriteContract(contractYears), isFreeAgent: false);
        // Without a match, as when he still carries the high school's name, the generated
        // university stays.
        player.UniversityId = FindUniversity(character)?.Id ?? player.UniversityId;
        coachTeam.Welcome(player);
        if (character.Avatar is { Length: > 0 } avatar)
        {
            DataContainer.Instance.AddNewAvatar(player.Id, avatar, true, true);
        }

        // A partner's name is drawn even while he loves nobody, so the name alone proves nothing;
        // the love level decides.
        if (character.LoveLevel > 0 && character.EntourageGirlfriend is { } partner)
        {
            FeelingsEngine.GetInstance().AddGirlfriendFromProdigy(player, partner);
        }

        playerProfile.OnProdigyReceived();
        // Must be empty before the save, which then deletes the stored prodigy instead of writing
        // him back.
        currentCharacter = null;
        SaveProdigy();
        DataContainer.Instance.SavePlayer(playerProfile);
        return player;
    }

    private static UniversityMetadata? FindUniversity(ProdigyCharacter character)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        // The character keeps just the university's name, so the way back to its id is to build
        // each name as GoToUniversity did and compare.
        return universities.UniversityMetadatas.ListMetadatas.Find(university => universities.GetUniversityName(university, null) == character.University);
    }

    /// <summary>Takes him to the next year, with new teammates.</summary>
    private void StartNextYear(ProdigyCharacter character)
    {
        character.StartNextYear();
        GeneratePlayerEntourage(character);
        SaveProdigy();
    }

    /// <summary>Teammates change every year. Friend and partner stay, a coach until there is another one.</summary>
    private static void GeneratePlayerEntourage(ProdigyCharacter character)
    {
        const int teammates = 3;
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        bool isFemale = character.IsFemale();
        // Friend and coach are drawn at level 0 alone, so a friend renamed by the player keeps
        // that name in later years.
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
