namespace Vexa.Game.League;

/// <summary>Keeps the coach's assistants, and the coaches whom he could hire.</summary>
public sealed class FrontOfficeEngine
{
    public const string PrefsFrontOffice = "PREFS_FRONT_OFFICE";

    /// <summary>A full list of coaches for hire.</summary>
    public const int IdealCoachesCount = 12;

    private const int MostCoachesKept = 8;

    private AssistantCoaches? assistants;

    public static FrontOfficeEngine GetInstance() => GameWorld.Current.CareerSingle<FrontOfficeEngine>();

    /// <summary>Adds somebody new to a list of coaches for hire.</summary>
    public static void GenerateCoach(ProceduralTextMetadata proceduralTextMetadata, List<MinorCoach> listCoaches)
    {
        ScoutingEngine scoutingEngine = ScoutingEngine.GetInstance();
        MinorCoach coach = CreateCoach(
            proceduralTextMetadata.ListLastNames.GenerateText(), scoutingEngine.DrawCoachBio());
        coach.Bio = scoutingEngine.GenerateCoachBio(coach, coach.Bio);
        listCoaches.Add(coach);
    }

    public static MinorCoach GenerateLegendaryCoach() =>
        CreateAssistant(GameAssets.Get<FrontOfficeMetadata>().LegendaryAssistant, coachingBonus: 10, otherBonuses: 99);

    public static MinorCoach GenerateBasicAssistant()
    {
        MinorCoach coach = CreateAssistant(GameAssets.Get<FrontOfficeMetadata>().BasicAssistant, coachingBonus: 1, otherBonuses: 10);
        coach.Age = 32;
        return coach;
    }

    public AssistantCoaches GetCoaches() =>
        assistants ??= DataContainer.Instance.DataSaver.Load<AssistantCoaches>(PrefsFrontOffice, true) ?? new AssistantCoaches();

    /// <summary>The coaches for hire, all of them new when forced.</summary>
    public List<MinorCoach> GetListAvailableCoaches(ProceduralTextMetadata proceduralTextMetadata, bool force)
    {
        AssistantCoaches coaches = GetCoaches();
        if (force || coaches.ListAvailableCoaches.Count == 0)
        {
            coaches.ListAvailableCoaches = [];
            FillList(proceduralTextMetadata, coaches.ListAvailableCoaches);
            SaveCoaches();
        }

        return coaches.ListAvailableCoaches;
    }

    public void SaveCoaches() => DataContainer.Instance.DataSaver.Save(PrefsFrontOffice, GetCoaches(), true);

    public void SaveCoaches(AssistantCoaches coaches)
    {
        assistants = coaches;
        SaveCoaches();
    }

    /// <summary>A new coach gets a first, modest assistant as his leader.</summary>
    public void GiveStartingAssistantCoach()
    {
        GetCoaches().SetNewLeader(GenerateBasicAssistant());
        SaveCoaches();
    }

    /// <summary>Tells somebody who begins as a coach what there is to do. Whoever writes as his assistant is the one he has.</summary>
    public void GreetCoach(SportsTeam team) =>
        Career.Inbox.SendTutorialMessage(team, GetCoaches().LeaderCoach is { } assistant ? [assistant.GetCompleteName()] : DataContainer.Instance.GetListLastNames());

    /// <summary>The assistants stay behind: the new club starts without any.</summary>
    public void ChangeTeamInCareerMode()
    {
        assistants = null;
        DataContainer.Instance.DataSaver.Delete(PrefsFrontOffice, true);
    }

    public void OnGameEnd(bool hasWon)
    {
        GetCoaches().OnGameEnd(hasWon);
        SaveCoaches();
    }

    /// <summary>The assistants age and retire, and a third of the coaches for hire makes room for new ones.</summary>
    public void OnSeasonEnds(ProceduralTextMetadata proceduralTextMetadata)
    {
        AssistantCoaches coaches = GetCoaches();
        coaches.OnSeasonEnds();
        List<MinorCoach> available = coaches.ListAvailableCoaches;
        available.RemoveRange(0, Math.Max(0, available.Count - MostCoachesKept));
        FillList(proceduralTextMetadata, available);
        SaveCoaches();
    }

    /// <summary>One level more, paid by the team. False when it can't.</summary>
    public bool TrainCoach(SportsTeam coachTeam, MinorCoach coach) =>
        ClubPurse.Pay(coachTeam, coach.GetNextTrainingLevelPrice(), "coaching_level_up", () =>
        {
            coach.LevelUp();
            if (GetCoaches().LeaderCoach == coach)
            {
                coach.LearnToLead();
            }

            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.TRAIN_COACHES, 1, true, null);
            SaveCoaches();
        });

    /// <summary>Everyone who works for the coach without playing.</summary>
    public List<INpc> GetListAllPersonnel<T>(string? coachTeamId) where T : MinorTeam, new()
    {
        AssistantCoaches coaches = GetCoaches();
        DraftScouts scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        INpc?[] personnel =
        [
            coaches.LeaderCoach,
            coaches.ForwardsCoach,
            coaches.GuardsCoach,
            coaches.DefenseCoach,
            DataContainer.Instance.GetMinorTeam<T>()?.GetCurrentCoach(),
            StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeamId)?.Chef,
            scouts.LeaderScout,
            scouts.ForwardsScout,
            scouts.GuardsScout,
        ];
        return [.. personnel.OfType<INpc>()];
    }

    private static void FillList(ProceduralTextMetadata proceduralTextMetadata, List<MinorCoach> listCoaches)
    {
        while (listCoaches.Count < IdealCoachesCount)
        {
            GenerateCoach(proceduralTextMetadata, listCoaches);
        }
    }

    private static MinorCoach CreateAssistant(FrontOfficeMetadata.Assistant assistant, int coachingBonus, int otherBonuses)
    {
        MinorCoach coach = CreateCoach(assistant.Name, assistant.Bio);
        coach.FirstName = assistant.FirstName;
        coach.Avatar = assistant.Avatar;
        coach.Gender = Npc.GenderMale;
        coach.CoachingBonus = coachingBonus;
        coach.GuardsBonus = otherBonuses;
        coach.ForwardsBonus = otherBonuses;
        coach.DefenseBonus = otherBonuses;
        return coach;
    }

    private static MinorCoach CreateCoach(string name, string bio) => MinorCoach.GenerateMinorCoach(
        name, bio, UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Count, Career.Texts.ProceduralTextMetadata);
}
