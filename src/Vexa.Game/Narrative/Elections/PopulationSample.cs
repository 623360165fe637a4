/*
 * Holds the traits of a voter, which are fixed at creation, and a like level that decisions move.
 * ElectionEffect compares its conditions with these traits, where None stands for no condition.
 */
namespace Vexa.Game.Narrative;

/// <summary>One voter.</summary>
public sealed class PopulationSample
{
    private const int MostLiked = 100;

    public enum Party
    {
        None = 0,
        Republican = 1,
        Democrat = 2,
        Other = 3,
    }

    /// <summary>
    /// ElectionEngine draws ages, like the other levels, by casting random numbers to the enum, so
    /// renumbering members changes which voters can appear.
    /// </summary>
    public enum AgeCategory
    {
        None = 0,
        Teen = 1,
        YoungAdult = 2,
        Adult = 3,
        Senior = 4,
        Elder = 5,
    }

    public enum EducationLevel
    {
        None = 0,
        NotEducated = 1,
        MiddleSchool = 2,
        HighSchool = 3,
        College = 4,
        Graduate = 5,
        Doctorate = 6,
    }

    public enum EconomicLevel
    {
        None = 0,
        Poor = 1,
        LowIncome = 2,
        MiddleClass = 3,
        HighIncome = 4,
        Rich = 5,
        VeryRich = 6,
    }

    public enum PlaceOfWork
    {
        None = 0,
        SmallBusiness = 1,
        MediumBusiness = 2,
        LargeCorporation = 3,
        Entrepreneur = 4,
    }

    public enum PopulationTags
    {
        IsStudying = 0,
        IsUsingCar = 1,
        IsUsingPublicTransports = 2,
        IsEnvironmentalist = 3,
    }

    public Party CurrentParty { get; init; }

    public AgeCategory Age { get; init; }

    public EducationLevel Education { get; init; }

    public PlaceOfWork Work { get; init; }

    public EconomicLevel IncomeLevel { get; init; }

    public List<PopulationTags> ListTags { get; init; } = [];

    /// <summary>How much the voter likes the player, 0 to 100.</summary>
    public int LikeLevel { get; set; } = 50;

    /// <summary>
    /// Clamping makes the order of changes matter: from 98, +10 then -5 ends at 95, but -5 then +10
    /// ends at 100.
    /// </summary>
    public void ChangeLikeLevel(int bonus) => LikeLevel = Math.Clamp(LikeLevel + bonus, 0, MostLiked);
}
