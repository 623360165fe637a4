namespace Vexa.Game.CareerModes;

/// <summary>What a high-school player can do, in more detail than a professional's rates tell.</summary>
[SavedRecord]
public class HighSchoolPlayer
{
    public string Id = RandomExtension.GenerateShortId();
    public string PlayerId = "";

    /// <summary>Ten ratings from 0 to 99: three for shooting, one for threes, two each for rebounds, passing and defence.</summary>
    public List<int> listRatings = [];
}
