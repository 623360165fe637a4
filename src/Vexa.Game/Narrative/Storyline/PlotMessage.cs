namespace Vexa.Game.Narrative;

/// <summary>A letter of the story, sent once: on its day, in the first season of its chapter that has room for it.</summary>
public sealed class PlotMessage
{
    /// <summary>Rises in the order in which the letters are played: by chapter, then by season, then by day.</summary>
    public int Id { get; init; } = -1;

    /// <summary>-1 when an event sends it, not a day.</summary>
    public int Chapter { get; init; } = -1;

    public int Day { get; init; } = -1;

    /// <summary>A rival's letters have none: they come from the coach of that club.</summary>
    public string Sender { get; init; } = "";

    public string Subject { get; init; } = "";
    public string Message { get; init; } = "";
    public bool OffersReward { get; init; }

    /// <summary>It makes fun of a club that has never won the title, and stays away from any other.</summary>
    public bool IsAboutEmptyCase { get; init; }

    /// <summary>The same in other words, for a player who has read it in another career. Only the first chapter has any.</summary>
    public PlotMessage? SecondTelling { get; init; }

    /// <summary>The letter in the words that are due.</summary>
    public PlotMessage Tell()
    {
        if (SecondTelling is null)
        {
            return this;
        }

        ToldTexts told = ToldTexts.GetInstance();
        return told.Draw<PlotMessage>(told.HasTold(Message) ? [this, SecondTelling] : [this], telling => telling.Message);
    }
}
