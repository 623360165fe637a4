namespace Vexa.Sim.Promises;

/// <summary>Where tomorrow's players come from: the draft, the minor team, the school and the universities.</summary>
internal static class TalentPromises
{
    public static async Task Ask(PromiseBook book)
    {
        await DraftPromises.Ask(book);
        await ScoutPromises.Ask(book);
        await MinorTeamPromises.Ask(book);
    }
}
