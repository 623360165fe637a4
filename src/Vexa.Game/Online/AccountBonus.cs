namespace Vexa.Game.Online;

/// <summary>What a club earns when its coach gives his account a password: once for each account.</summary>
public static class AccountBonus
{
    public const int TrainingPoints = 100;

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    /// <summary>Whether this career's club can still earn it.</summary>
    public static bool IsWaiting(string? gamerTag) => gamerTag is not null && !Profile.ListTagsWithPassword.Contains(gamerTag) && BasketballDataContainer.Instance.GetSeason()?.Mode.LeadsClub == true;

    /// <summary>Where no club could use the points, they wait for another career.</summary>
    public static void Take(string? gamerTag)
    {
        if (!IsWaiting(gamerTag) || BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is not { } club)
        {
            return;
        }

        CareerStep.Do(() =>
        {
            Profile.ListTagsWithPassword.Add(gamerTag!);
            club.EarnTrainingPoints(TrainingPoints, "Account");
            Career.Save(false);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        });
    }
}
