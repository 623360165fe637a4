namespace Vexa.Game.CareerModes;

/// <summary>The minor team's coach, and those who would like to be.</summary>
public abstract partial class MinorTeam
{
    private const int CandidatesCount = 10;
    private const int RetiredPlayerChance = 10;

    /// <summary>A team without a coach gets the one who is always there.</summary>
    public MinorCoach GetCurrentCoach() => MinorCoach ?? GenerateDefaultCoach();

    /// <summary>A new coach starts the players' training over.</summary>
    public void RecruitCoach(MinorCoach selectedCoach)
    {
        MinorCoach = selectedCoach;
        MapPlayerIdAndTraining.Clear();
        listAvailableCoaches?.Remove(selectedCoach);
    }

    public MinorCoach GenerateDefaultCoach()
    {
        bool isLegendary = RandomExtension.RollD100() <= 2;
        MinorCoach coach = new()
        {
            Name = isLegendary ? "Legendary Orvald" : "Orvald",
            Bio = isLegendary
                ? "The man who was always there has become the coach nobody thought he could be. This is Orvald in his ultimate form."
                : "Orvald has been with the club for as long as anybody can remember. He won't impress you as a coach, but you can rely on him.",
            Gender = Npc.GENDER_MALE,
            Age = 32,
            IsImmortal = true,
            Avatar = "npc_portrait_orvald",
        };
        if (isLegendary)
        {
            coach.CoachingBonus = 5;
            coach.PitchingBonus = 40;
            coach.BatterBonus = 40;
            coach.DefenseBonus = 40;
        }

        RecruitCoach(coach);
        return coach;
    }

    /// <summary>A player who enters the hall of fame may want to coach the minor team; answers whether he does.</summary>
    public bool OnPlayerRetires(SportsPlayer player)
    {
        if (RandomExtension.RollD100() > RetiredPlayerChance)
        {
            return false;
        }

        MinorCoach coach = GenerateCoach(player.name, $"{player.name} is a former player and Hall of Famer, now ready to coach for you!");
        coach.Gender = player.Gender;
        coach.Age = player.age;
        coach.RetirementAge = RandomExtension.NextInt(48, 55);
        coach.CoachingBonus = RandomExtension.NextInt(6, 10);
        coach.BatterBonus = RandomExtension.NextInt(60, 100);
        coach.PitchingBonus = RandomExtension.NextInt(60, 100);
        coach.DefenseBonus = RandomExtension.NextInt(60, 100);
        coach.IsLegendary = true;
        GetListAvailableCoaches(false).Add(coach);
        return true;
    }

    /// <summary>The candidates still lack their life stories, and the legends among them.</summary>
    [NotBuiltYet]
    public List<MinorCoach> GetListAvailableCoaches(bool forceRefresh)
    {
        if (listAvailableCoaches is null || forceRefresh)
        {
            List<string> lastNames = DataContainer.Instance.GetListLastNames();
            listAvailableCoaches = [.. Enumerable.Range(0, CandidatesCount).Select(_ => GenerateCoach(lastNames.Sample() ?? "", ""))];
        }

        return listAvailableCoaches;
    }

    private static MinorCoach GenerateCoach(string name, string bio) => MinorCoach.GenerateMinorCoach(
        name, bio, UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Count, GameAssets.Get<ProceduralTextMetadata>());
}
