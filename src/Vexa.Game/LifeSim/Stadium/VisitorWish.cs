namespace Vexa.Game.LifeSim;

/// <summary>Something that visitors look for at an arena.</summary>
/// <param name="Kind">What it is.</param>
/// <param name="Level">How far they find it, in percent; more than 100 when there is more than they want.</param>
/// <param name="IsMissed">Whether they complain.</param>
/// <param name="Remarks">What they may say about it.</param>
public sealed record VisitorWish(VisitorWish.Need Kind, int Level, bool IsMissed, List<string> Remarks)
{
    public enum Need
    {
        Food,
        Memorabilia,
        Decorations,
        Events,
    }

    public string Say() => Career.Texts.ReplaceAllProceduralText(ToldTexts.GetInstance().Draw(Remarks), '|');
}
