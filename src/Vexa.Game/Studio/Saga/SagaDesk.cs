namespace Vexa.Game.Studio;

/// <summary>Counts the games of the road trip. All else about it stays on the player's computer.</summary>
internal sealed class SagaDesk : StudioDesk
{
    private const int GamesADay = 15;

    public override IReadOnlyList<string> Paths => ["game/play/saga/play"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        account.Saga.Begin(GamesADay);
        account.GamesPlayed++;
        return new MpApiResponse { Success = true, Points = account.Saga.GetLeft(GamesADay) };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => user.SagaEnergy = account.Saga.GetLeft(GamesADay);
}
