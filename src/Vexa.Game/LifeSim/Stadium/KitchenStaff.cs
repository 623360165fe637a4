namespace Vexa.Game.LifeSim;

/// <summary>Whom the coach lets cook at his arena. What was agreed and what it cost are stored together.</summary>
public static class KitchenStaff
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static int GetPrice(StadiumChef chef) => chef.GetPrice(Engine.StadiumData.StadiumChefData.PriceToRecruit);

    /// <summary>Those who would work for the coach. They are stored as soon as they are drawn: nobody meets others by asking again.</summary>
    public static IReadOnlyList<StadiumChef> ListCandidates(Stadium stadium)
    {
        if (stadium.ListChefCandidates.Count == 0)
        {
            stadium.ListChefCandidates = Engine.GetListAvailableChefs();
            Engine.StadiumContainer.SaveListStadiumsSync();
        }

        return stadium.ListChefCandidates;
    }

    /// <summary>False when the team can't pay for the chef: then nothing has changed.</summary>
    public static bool Hire(BasketballTeam team, Stadium stadium, StadiumChef chef) => ClubPurse.Pay(team, GetPrice(chef), "stadium_chef", () =>
    {
        Engine.RecruitChef(stadium, chef, team.Id);
        Engine.StadiumContainer.SaveListStadiumsSync();
    });

    /// <summary>False when one of the names is missing.</summary>
    public static bool Rename(StadiumChef chef, string firstName, string name, string bio)
    {
        if (string.IsNullOrWhiteSpace(firstName) || string.IsNullOrWhiteSpace(name))
        {
            return false;
        }

        (chef.FirstName, chef.Name, chef.Bio) = (firstName.Trim(), name.Trim(), bio.Trim());
        Engine.StadiumContainer.SaveListStadiumsSync();
        return true;
    }

    public static void LetGo(Stadium stadium)
    {
        stadium.RetireChef();
        Engine.StadiumContainer.SaveListStadiumsSync();
    }
}
