namespace Vexa.Game.Online;

/// <summary>All franchises, each at the place of its id.</summary>
public sealed class MpFranchises
{
    public List<MpFranchise> ListFranchises { get; init; } = [];

    /// <summary>Nothing for somebody who belongs to none.</summary>
    public MpFranchise? GetFranchiseById(int id) => ListFranchises.Find(franchise => franchise.Id == id);
}
