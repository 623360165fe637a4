namespace Vexa.Game.League;

/// <summary>The prospects of a draft class that the player makes.</summary>
public static class CustomProspects
{
    /// <summary>A whole class.</summary>
    public const int MinClassSize = 75;

    public const int LeastAge = 18;
    public const int HighestAge = 21;
    public const int BestPotential = 5;

    private const int BestGrade = 7;
    private const int LeastRandomDefense = 50;
    private const int BestDefense = 99;
    private const int LeastNameLength = 2;

    public static BasketCustomRosterDataPlayer Create(string name = "New Player") => new()
    {
        Name = name,
        Age = DrawAge(),
        Position = RandomExtension.NextInt(BasketballPlayer.PositionPointGuard, BasketballPlayer.PositionCenter),
        Defense = LeastRandomDefense,
    };

    public static BasketCustomRosterDataPlayer CreateRandom(string name)
    {
        BasketCustomRosterDataPlayer prospect = Create(name);
        (prospect.Shooting, prospect.Shooting3) = (DrawGrade(), DrawGrade());
        (prospect.Rebounds, prospect.Passing) = (DrawGrade(), DrawGrade());
        prospect.Defense = RandomExtension.NextInt(LeastRandomDefense, BestDefense);
        prospect.Potential = RandomExtension.NextInt(0, BestPotential);
        return prospect;
    }

    public static int DrawAge() => RandomExtension.NextInt(LeastAge, HighestAge);

    /// <summary>One that nobody in the class bears, as long as there are enough.</summary>
    public static string DrawName(ImportedDraftClass? draftClass)
    {
        HashSet<string?> taken = [.. (draftClass?.ListPlayers ?? []).Select(prospect => prospect.Name)];
        List<string> names = DataContainer.Instance.GetListLastNames();
        return names.FindAll(name => !taken.Contains(name)).Sample() ?? names.Sample() ?? "";
    }

    /// <summary>The career's own class as one would write it down. A potential that the scouts haven't reported yet is drawn: nobody knows it.</summary>
    public static List<BasketCustomRosterDataPlayer> Describe(BasketballDraftClass draftClass) => draftClass.ListPlayers.ConvertAll(player =>
    {
        BasketCustomRosterDataPlayer prospect = Describe(player);
        prospect.Potential = draftClass.IsRevealed(player) ? prospect.Potential : RandomExtension.NextInt(0, BestPotential);
        return prospect;
    });

    public static BasketCustomRosterDataPlayer Describe(BasketballPlayer player) => new()
    {
        Name = player.Name,
        Position = player.Position,
        Age = player.Age,
        Shooting = BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.GetShootingRating(player)),
        Shooting3 = BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.Get3PtsShootingRating(player)),
        Rebounds = BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.GetReboundsRating(player)),
        Passing = BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.GetPassingRating(player)),
        Defense = BasketballRatingHelper.GetDefenseRating(player),
        Potential = player.Potential,
    };

    /// <summary>Another prospect who is just like him, as far as the game allows.</summary>
    public static BasketCustomRosterDataPlayer Copy(BasketCustomRosterDataPlayer prospect)
    {
        BasketCustomRosterDataPlayer copy = new() { Age = prospect.Age };
        Write(copy, prospect);
        return copy;
    }

    /// <summary>Gives him what was entered, within its bounds. Without a name of two letters he stays as he is.</summary>
    public static bool Change(BasketCustomRosterDataPlayer prospect, BasketCustomRosterDataPlayer entered)
    {
        if (Strings.CleanInput(entered.Name ?? "").Length < LeastNameLength)
        {
            return false;
        }

        prospect.Age = Math.Clamp(entered.Age, LeastAge, HighestAge);
        Write(prospect, entered);
        return true;
    }

    /// <summary>Adds prospects until the class is whole.</summary>
    /// <param name="isRandom">Else they have the lowest grades.</param>
    public static void Fill(ImportedDraftClass draftClass, bool isRandom)
    {
        List<BasketCustomRosterDataPlayer> players = draftClass.ListPlayers ??= [];
        while (players.Count < MinClassSize)
        {
            string name = DrawName(draftClass);
            players.Add(isRandom ? CreateRandom(name) : Create(name));
        }
    }

    /// <summary>All but his age, for which a class of the player's own is stricter than others.</summary>
    private static void Write(BasketCustomRosterDataPlayer prospect, BasketCustomRosterDataPlayer source)
    {
        (prospect.Name, prospect.Position) = (source.GetName(), source.GetPosition());
        (prospect.Shooting, prospect.Shooting3) = (source.GetShooting(), source.GetShooting3());
        (prospect.Rebounds, prospect.Passing) = (source.GetRebounds(), source.GetPassing());
        (prospect.Defense, prospect.Potential) = (source.GetDefense(), source.GetPotential());
    }

    private static int DrawGrade() => RandomExtension.NextInt(0, BestGrade);
}
