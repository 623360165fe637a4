/*
 * Tells one random event and offers an answer for each of its choices. Show fills the page before
 * it opens it; a click then applies the rewards through the engine, shows the consequence and
 * calls the callback given to the constructor.
 */
namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Something has happened to the prodigy, and his coach says what he would do.</summary>
public sealed class ProdigyRandomEventView : ProdigyStory
{
    private readonly Action answered;

    /// <param name="answered">His life has changed.</param>
    public ProdigyRandomEventView(Action answered) => this.answered = answered;

    public void Show(SportsTeam coachTeam, ProdigyCharacter character, ProdigyRandomEvent randomEvent)
    {
        TurnPage(randomEvent.Place, Tell(randomEvent.Title));
        ShowProdigy(character, coachTeam);
        StoryText.Markup = Tell(randomEvent.Text);
        foreach (ProdigyRandomEventChoice choice in randomEvent.ListChoices)
        {
            AddAnswer(Tell(choice.Text), ProdigyRewards.List(choice), () => OnChoiceClick(choice));
        }

        ShowPage();

        string Tell(string text) => ProdigyEventsMetadatas.GetRandomEventText(randomEvent, text, character);

        void OnChoiceClick(ProdigyRandomEventChoice choice)
        {
            // Rewards come first, so that the consequence is told about the changed character and
            // the callback at the end finds his new values.
            ProdigyEngine.GetInstance().ApplyEventRewards(character, choice);
            ShowOutcome(Tell(choice.Consequence), ProdigyRewards.List(choice));
            OfferToGoOn();
            answered();
        }
    }
}
