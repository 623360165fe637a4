/*
 * Fetches a JSON file from a local server and checks how its address arrived there.
 */
namespace Vexa.Game.Tests.Services;

public sealed class SharedFilesTests
{
    [Fact]
    public async Task A_plus_sign_in_an_address_stays_one()
    {
        using TestWorld world = new();
        using SmallServer server = new(() => (200, """{"success": true}"""));

        MpApiResponse? file = await SharedFiles.Instance.Get<MpApiResponse>(new Uri(server.Address, "one+two.json?key=a+b%20c&name=é"));

        Assert.True(file?.Success);
        // A bare plus in a query is often read as a space, so it must arrive as %2B, while %20
        // isn't escaped again.
        Assert.Equal("GET /one%2Btwo.json?key=a%2Bb%20c&name=%C3%A9", Assert.Single(server.Requests).Line);
    }
}
