/*
 * Shows one of three pages, chosen in Show by how far the prodigy has come: grown up, he may join
 * the club; at level 0 he picks a university; otherwise he picks a summer. The answers act through
 * the engine or report through the two callbacks given to the constructor. Picking a university or
 * joining hides the dialog before the callback, while a summer leaves it open to show its outcome.
 */
namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>A year of the prodigy is over: he goes to a university, spends a summer, or comes to the club.</summary>
public sealed class ProdigyEndSeasonDialog : ProdigyStory
{
    private const string School = "room.bleachers";
    private const string Campus = "room.hall";
    private const string Home = "room.home";

    private readonly Action answered;
    private readonly Action joinClub;

    /// <param name="answered">The next year has begun.</param>
    /// <param name="joinClub">There is none any more.</param>
    public ProdigyEndSeasonDialog(Action answered, Action joinClub) => (this.answered, this.joinClub) = (answered, joinClub);

    private static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    public void Show(SportsTeam coachTeam, ProdigyMetadata metadata, ProdigyCharacter character)
    {
        // Level is the index here, so the array needs a title for each level that can end, the
        // grown-up one included.
        string title = GetStringArray("prodigy_end_titles")[character.Level];
        // Checked first, as the last branch takes any other level above 0 and would offer him
        // another summer.
        if (Engine.IsGrownUp(character))
        {
            TurnPage(Home, title);
            Tell(metadata.ListEndProdigyMessages, coachTeam, character);
            OfferToJoin(character);
        }
        else if (character.Level == 0)
        {
            TurnPage(School, title);
            Tell(metadata.ListEndHighSchoolMessages, coachTeam, character);
            ProdigyEngine.DrawUniversities().ForEach(university => AddUniversity(university, character));
        }
        else
        {
            TurnPage(Campus, title);
            Tell(metadata.ListEndUniversityYearMessages, coachTeam, character);
            Engine.DrawSummers(character).ForEach(summer => AddAnswer(
                ProdigyEventsMetadatas.ReplaceEntourageText(summer.Text, character), ProdigyRewards.List(summer), () => OnSummerPicked(summer, character)));
        }

        ShowProdigy(character, coachTeam);
        SendEvent("EVENT_PRODIGY_END_SEASON");
        ShowPage();
    }

    private void Tell(List<string> texts, SportsTeam coachTeam, ProdigyCharacter character) =>
        StoryText.Markup = ProdigyEventsMetadatas.ReplaceEntourageText(ToldTexts.GetInstance().Draw(texts).PutTeam("COACHTEAM", coachTeam), character);

    private void AddUniversity(UniversityMetadata university, ProdigyCharacter character)
    {
        string name = UniversityEngine.GetInstance().GetUniversityName(university, null);
        StatsChip city = new();
        city.SetTextAndColor(university.City, TeamUiUtils.ToColor(university.Color));
        // The engine moves him on first, so that answered finds the new state.
        AddAnswer(name, [city], () =>
        {
            Engine.GoToUniversity(character, university);
            Toast(GetString("prodigy_end_university_picked", name, character.FirstName));
            Hide();
            answered();
        });
    }

    private void OnSummerPicked(ProdigyRandomEventChoice summer, ProdigyCharacter character)
    {
        Engine.SpendSummer(character, summer);
        ShowOutcome(ProdigyEventsMetadatas.ReplaceEntourageText(summer.Consequence, character), ProdigyRewards.List(summer));
        // The page now shows the outcome, so the dialog stays open until the player goes on,
        // though answered runs right away.
        OfferToGoOn();
        answered();
    }

    private void OfferToJoin(ProdigyCharacter character)
    {
        // Just closes: neither callback is called, and the character is left as he is.
        AddAnswer(GetString("prodigy_end_prodigy_later"), [], Hide);
        AddAnswer(GetString("prodigy_end_prodigy_button", character.FirstName), [], () =>
        {
            Hide();
            joinClub();
        });
    }
}
