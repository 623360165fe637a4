using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Sim.Variety;

/// <summary>Two years of the three passes: which seasons come, and what they bring.</summary>
internal static class PassVariety
{
    private const int Weeks = 104;

    public static Task Ask(VarietyBook book) => OnlineLife.Live(async clock =>
    {
        await BackendAccount.Instance.Login();
        book.Expect("Seasons of the passes", GameAssets.Get<BattlePassSeasons>().ListSeasons.Select(season => season.Title), VarietyBook.Alike);

        // Steps are taken in order: these would shut the pass for every career without skills.
        book.Expect("What the passes bring", Enum.GetValues<BattlePassStep.RewardType>().Except([BattlePassStep.RewardType.SkillPoints]));
        for (int week = 0; week < Weeks; week++)
        {
            foreach (PassType type in Enum.GetValues<PassType>())
            {
                BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadPass(type, BackendAccount.Instance.GetSessionId()))!;
                book.Count("Seasons of the passes", pass.BattlePassTitle);
                pass.ListBattlePasses.SelectMany(track => track.ListSteps).ToList().ForEach(step => book.Count("What the passes bring", step.Type));
            }

            clock.PassHours(7 * 24);
        }
    });
}
