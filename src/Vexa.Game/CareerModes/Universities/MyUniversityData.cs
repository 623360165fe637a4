namespace Vexa.Game.CareerModes;

/// <summary>The university that the coach runs himself, its budget, buildings and policies.</summary>
[SavedRecord]
public class MyUniversityData
{
    public int UniversityId;

    /// <summary>1 to 10.</summary>
    public int Reputation = 5;

    /// <summary>To be split when the year's budget is decided.</summary>
    public int CollegePoints = 2;

    /// <summary>Pay for buildings.</summary>
    public int FacilityPoints;

    public int ScholarYearsSpent;
    public bool HasDecidedTheBudget;
    public int BudgetMarketing = 1;
    public int BudgetHiring;
    public int BudgetTraining;
    public int BudgetFacilities;

    /// <summary>Offered this year.</summary>
    public List<string> ListAvailableFacilities = [];

    public List<string> ListBuiltFacilities = [];
    public List<string> ListAvailablePolicies = [];
    public List<string> ListEnactedPolicies = [];

    /// <summary>This year's policies that worked.</summary>
    public List<string> ListSuccessPolicies = [];

    /// <summary>The coach left or was fired.</summary>
    public bool HasLeft;

    /// <summary>For reading a stored record.</summary>
    public MyUniversityData()
    {
    }

    public MyUniversityData(int universityId) => UniversityId = universityId;
}
