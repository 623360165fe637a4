namespace Vexa.Game.CareerModes;

/// <summary>The minor team's coach, and those who would like to be.</summary>
public abstract partial class MinorTeam
{
    private const int CandidatesCount = 10;
    private const int UniversityCoachChance = 50;
    private const int RetiredPlayerChance = 10;
    private const int LegendaryCoachChance = 4;

    /// <summary>A team without a coach gets the one who is always there.</summary>
    public MinorCoach GetCurrentCoach() => MinorCoach ?? GenerateDefaultCoach();

    /// <summary>A new coach starts the players' training over.</summary>
    public void RecruitCoach(MinorCoach selectedCoach)
    {
        MinorCoach = selectedCoach;
        MapPlayerIdAndTraining.Clear();
        ListAvailableCoaches?.Remove(selectedCoach);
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
            Gender = Npc.GenderMale,
            Age = 32,
            IsImmortal = true,
            Avatar = "npc_portrait_orvald",
        };
        if (isLegendary)
        {
            coach.CoachingBonus = 5;
            coach.GuardsBonus = 40;
            coach.ForwardsBonus = 40;
            coach.DefenseBonus = 40;
        }

        // He was there all the time: nobody starts over for him.
        MinorCoach = coach;
        return coach;
    }

    /// <summary>A player who enters the hall of fame may want to coach the minor team; answers whether he does.</summary>
    public bool OnPlayerRetires(SportsPlayer player)
    {
        if (RandomExtension.RollD100() > RetiredPlayerChance)
        {
            return false;
        }

        MinorCoach coach = GenerateCoach(player.Name, $"{player.Name} is a former player and Hall of Famer, now ready to coach for you!", player.Gender);
        coach.Age = player.Age;
        coach.RetirementAge = RandomExtension.NextInt(48, 55);
        coach.CoachingBonus = RandomExtension.NextInt(6, 10);
        coach.ForwardsBonus = RandomExtension.NextInt(60, 100);
        coach.GuardsBonus = RandomExtension.NextInt(60, 100);
        coach.DefenseBonus = RandomExtension.NextInt(60, 100);
        coach.IsLegendary = true;
        GetListAvailableCoaches(false).Add(coach);
        return true;
    }

    /// <summary>A friend who was let go by his university may want to coach here. Answers whether he does.</summary>
    public bool OnUniversityCoachRetires(UniversityData university, string universityName)
    {
        if (RandomExtension.RollD100() > UniversityCoachChance)
        {
            return false;
        }

        MinorCoach coach = GenerateCoach(
            university.CoachName, $"{university.CoachName} is a former coach from {universityName}, and one of your closest friends!");
        coach.UniversityId = university.Id;
        coach.Age = RandomExtension.NextInt(48, 55);
        coach.RetirementAge = RandomExtension.NextInt(60, 70);
        coach.CoachingBonus = RandomExtension.NextInt(3, 10);
        coach.ForwardsBonus = RandomExtension.NextInt(30, 100);
        coach.GuardsBonus = RandomExtension.NextInt(30, 100);
        coach.DefenseBonus = RandomExtension.NextInt(30, 100);
        GetListAvailableCoaches(false).Add(coach);
        return true;
    }

    /// <summary>Those who would like to coach the minor team; now and then a legend is among them, but never on a list that was asked for.</summary>
    public List<MinorCoach> GetListAvailableCoaches(bool forceRefresh)
    {
        if (ListAvailableCoaches is { Count: > 0 } && !forceRefresh)
        {
            return ListAvailableCoaches;
        }

        List<string> lastNames = DataContainer.Instance.GetListLastNames();
        ListAvailableCoaches = [.. Enumerable.Range(0, CandidatesCount).Select(_ => GenerateCandidate(lastNames.Sample() ?? ""))];
        if (!forceRefresh && RandomExtension.RollD100() <= LegendaryCoachChance)
        {
            ListAvailableCoaches.Add(GenerateLegendaryCoach());
        }

        return ListAvailableCoaches;
    }

    private static MinorCoach GenerateCandidate(string name)
    {
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        MinorCoach coach = GenerateCoach(name, "");
        coach.Bio = scouting.GenerateCoachBio(coach, scouting.DrawCoachBio());
        return coach;
    }

    public static MinorCoach GenerateLegendaryCoach()
    {
        ScoutingMetadata metadata = GameAssets.Get<ScoutingMetadata>();
        bool isTovik = RandomExtension.RollD100() < 50;
        MinorCoach coach = isTovik
            ? GenerateCoach("Tovik", metadata.TovikBio, Npc.GenderMale)
            : GenerateCoach("Vandrell", metadata.MerenzaBio, Npc.GenderFemale);
        coach.FirstName = isTovik ? "Legendary" : "Merenza";
        coach.Age = isTovik ? 20 : 40;
        coach.RetirementAge = isTovik ? 40 : 60;
        coach.CoachingBonus = 10;
        coach.GuardsBonus = 100;
        coach.ForwardsBonus = 100;
        coach.DefenseBonus = 100;
        coach.IsLegendary = true;
        return coach;
    }

    private static MinorCoach GenerateCoach(string name, string bio, int? gender = null) => MinorCoach.GenerateMinorCoach(
        name, bio, UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Count, GameAssets.Get<ProceduralTextMetadata>(), gender);
}
