namespace Vexa.Game.Studio;

/// <summary>
/// Another coach of the online modes: how good he is, how much he plays, and how his months go. All of it follows from his gamer tag and
/// the day, so he has a past and a future without anybody keeping them.
/// </summary>
internal sealed class Coach
{
    public const int FranchisesCount = 8;

    private const int MiddleElo = 1110;
    private const int LowestElo = 560;

    /// <summary>Good and bad months, and better and worse years.</summary>
    private static readonly (int Days, int Elo)[] Swings = [(11, 65), (130, 110)];

    private const int MostGamesADay = 6;
    private const int LeastDays = 200;
    private const int MostDays = 900;

    /// <summary>Whoever would have fewer has only come lately: one in five.</summary>
    private const int DaysOfVeteran = 340;

    /// <summary>What a newcomer has won or lost of his first rating in a day, at most.</summary>
    private const int EloADay = 8;

    private readonly double talent;

    /// <param name="person">Who he is.</param>
    /// <param name="place">Among all coaches: so the franchises have as many members each.</param>
    public Coach(LocalRival person, int place)
    {
        (Person, Franchise) = (person, place % FranchisesCount);
        (talent, Diligence, int days) = GameWorld.Current.Random.DrawFor(person.GamerTag, () => (
            RandomExtension.NextDouble(),
            RandomExtension.NextDouble(0.15, 1.0),
            RandomExtension.NextInt(LeastDays, MostDays)));
        FirstDay = days >= DaysOfVeteran ? days : Math.Max(days - LeastDays, (int)Math.Abs(UsualElo - OnlineElo.First) / EloADay);
    }

    public LocalRival Person { get; }

    public string GamerTag => Person.GamerTag;

    /// <summary>Above 0, at most 1: the part of all possible games that he plays.</summary>
    public double Diligence { get; }

    /// <summary>The franchise for which he plays in contests, by its id.</summary>
    public int Franchise { get; }

    /// <summary>How many days before the first of the player he came: most have been here for years, some only for weeks.</summary>
    public int FirstDay { get; }

    /// <summary>His rating in a month that is neither good nor bad.</summary>
    public double UsualElo
    {
        get
        {
            // The bell of a normal distribution, turned round: most coaches are average.
            double place = Math.Clamp(talent, 0.002, 0.998);
            double bell = 4.91 * (Math.Pow(place, 0.14) - Math.Pow(1 - place, 0.14));
            return MiddleElo + bell * (bell < 0 ? 190 : 270);
        }
    }

    /// <summary>His rating as it would be without the player's matches against him.</summary>
    public int GetElo(int day) => Math.Max(LowestElo, (int)(UsualElo + GetForm(day)));

    /// <summary>The rating of the player whom he sends to duels.</summary>
    public int GetDuelElo(int day) => Math.Max(OnlineElo.LowestDuellist, Person.Statistics[BackendAccount.MyPlayerEloBoard] + (int)GetForm(day));

    /// <summary>Online games until that day.</summary>
    public int GetGamesPlayed(int day, int firstDayOfPlayer) => (int)(Math.Max(1, FirstDay + day - firstDayOfPlayer) * Diligence * MostGamesADay);

    /// <summary>What comes out for him on a day or in a week, from 0 to 1: the same whenever somebody asks.</summary>
    public double Roll(string what, int when) => GameWorld.Current.Random.DrawFor($"{GamerTag} {what} {when}", RandomExtension.NextDouble);

    private double GetForm(int day)
    {
        double form = 0;
        foreach ((int days, int most) in Swings)
        {
            int step = day / days;
            double between = day % days / (double)days;
            form += most * (Swing(days, step) * (1 - between) + Swing(days, step + 1) * between);
        }

        return form;
    }

    private double Swing(int days, int step) => Roll("swing" + days, step) * 2 - 1;
}
