using Vexa.Desktop.Tests.Gallery;

namespace Vexa.Desktop.Tests.Scouting;

/// <summary>A draft class and a staff for the screens that need them.</summary>
internal static class SampleScouts
{
    public static INavigationArgs InviteProspect()
    {
        BasketballDraftClass prospects = new();
        prospects.GeneratePlayers();
        DataContainer.Instance.SaveDraftClass(prospects);
        SampleSeason.Coached.AddTrainingPoints(DraftClass.DRAFT_INVITATION_PRICE);
        return new PlayerDetailsArgs("", prospects.ListPlayers[0].id);
    }
}
