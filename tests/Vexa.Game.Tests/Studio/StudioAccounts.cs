namespace Vexa.Game.Tests.Studio;

/// <summary>A coach whom the studio knows, in whichever world the test runs.</summary>
internal static class StudioAccounts
{
    public static async Task<string?> LogIn()
    {
        await BackendAccount.Instance.Login();
        return BackendAccount.Instance.GetSessionId();
    }

    public static async Task<BasketballTeam> SendLineup(string? session)
    {
        BasketballTeam own = MatchTeams.Create("Seattle");
        Assert.True((await StudioApi.SaveTeam(session, JsonConverter.ToJson(own), 0, 0, "15", "Coach"))!.Success);
        return own;
    }
}
