/*
 * Holds the museum's crew and the candidates for it, and decides who may join, what is on display
 * and who figures in a journey's texts. Both the crew and the candidates are read from storage on
 * first use, then kept in fields, so changes are made to the kept objects and have to be saved
 * afterwards. Displayed artefacts add up to the museum's attractiveness, which in turn decides
 * which heroes can be hired. A hire is checked against these lists first, and the crew changes
 * only in the action handed to the payment.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Who travels for the museum, who would like to, and what their finds make of it.</summary>
public sealed partial class ExpeditionEngine
{
    private const int YoungestCandidate = 24;
    private const int OldestCandidate = 60;

    /// <summary>
    /// Null until first asked for. GenerateArcheologists puts a whole new list in its place, so
    /// don't hold on to an old one.
    /// </summary>
    private List<ExpeditionArcheologist>? candidates;
    private ExpeditionCrew? crew;

    /// <summary>
    /// Falls back from the kept crew to the stored one, then to a new one led by the first
    /// predefined hero. A new crew isn't stored until SaveExpeditionCrew runs.
    /// </summary>
    public ExpeditionCrew GetExpeditionCrew() => crew ??= DataSaver.Load<ExpeditionCrew>(PrefsExpeditionCrew, true)
        ?? new ExpeditionCrew(ExpeditionsData.ListPredefinedArcheologists[0].Id);

    public void SaveExpeditionCrew() => DataSaver.Save(PrefsExpeditionCrew, GetExpeditionCrew(), true);

    /// <summary>The main one first.</summary>
    public List<ExpeditionArcheologist> GetListCrewArcheologists() =>
        [ExpeditionsData.GetMainArcheologistById(GetExpeditionCrew().MainArcheologistId) ?? ExpeditionsData.ListPredefinedArcheologists[0], .. GetExpeditionCrew().ListArcheologists];

    public List<ExpeditionArcheologist> GetListAvailableArcheologists()
    {
        candidates ??= DataSaver.Load<List<ExpeditionArcheologist>>(PrefsAvailableArcheologists, true);
        // Null means that nothing was stored. A list emptied by hiring is not null, so others come
        // only through RefreshArcheologists.
        if (candidates is null)
        {
            GenerateArcheologists();
        }

        return candidates!;
    }

    /// <summary>Others come, for a price.</summary>
    public bool RefreshArcheologists(SportsTeam coachTeam) =>
        ClubPurse.Pay(coachTeam, ExpeditionsData.RefreshCrewCandidatesPrice, "archeologists_refresh", GenerateArcheologists);

    /// <summary>Heroes who have heard of the museum.</summary>
    public List<ExpeditionArcheologist> GetListAvailableHeroArcheologists()
    {
        // Each displayed artefact counts its rarity plus one, and an unknown id counts zero. A
        // rare and an epic one make 3 + 4 = 7, enough for a hero who requires 7 but not for one
        // who requires 8.
        int attractiveness = GetMuseumAttractiveness();
        string leader = GetListCrewArcheologists()[0].Id;
        return ExpeditionsData.ListPredefinedArcheologists.FindAll(hero => hero.RequiredMuseumLevel <= attractiveness && hero.Id != leader);
    }

    /// <param name="coachTeam">Who pays.</param>
    /// <param name="archeologist">The new member.</param>
    /// <param name="replacedId">Who gives way to him; only a secondary member does.</param>
    public bool HireArcheologist(SportsTeam coachTeam, ExpeditionArcheologist archeologist, string? replacedId = null)
    {
        bool isHero = archeologist.IsHeroArcheologist;
        // Room matters only for somebody who isn't a hero, since a hero replaces the leader
        // instead of joining the secondaries. With two secondaries already there, replacedId must
        // name one of them.
        bool isWelcome = isHero
            ? GetListAvailableHeroArcheologists().Contains(archeologist)
            : GetListAvailableArcheologists().Contains(archeologist) && GetExpeditionCrew().HasRoom(replacedId);
        return isWelcome && ClubPurse.Pay(coachTeam, archeologist.GetHirePrice(), "expedition_hire", () =>
        {
            // Leaving comes before joining, so a full crew goes from two secondaries to one and
            // back to two.
            if (replacedId is not null)
            {
                GetExpeditionCrew().FireArcheologist(replacedId);
            }

            GetExpeditionCrew().HireNewArcheologist(archeologist);
            // Finds nothing to remove for a hero, but still makes sure that the candidates are
            // loaded before the field is saved below.
            GetListAvailableArcheologists().Remove(archeologist);
            SaveExpeditionCrew();
            DataSaver.Save(PrefsAvailableArcheologists, candidates, true);
        });
    }

    /// <summary>False when one of the names is too short to call somebody by. Heroes keep theirs.</summary>
    public bool RenameArcheologist(ExpeditionArcheologist archeologist, string firstName, string name, string bio)
    {
        const int shortestName = 2;
        (firstName, name) = (firstName.Trim(), name.Trim());
        // Lengths are taken after trimming, so " A " counts as one letter and is refused.
        if (archeologist.IsHeroArcheologist || firstName.Length < shortestName || name.Length < shortestName)
        {
            return false;
        }

        (archeologist.FirstName, archeologist.Name, archeologist.Bio) = (firstName, name, bio.Trim());
        SaveExpeditionCrew();
        return true;
    }

    /// <summary>Shows something to the museum's visitors, or takes it away from them. False when every place is taken.</summary>
    public bool DisplayOrHideArtefact(string id)
    {
        List<string> exposed = GetExpeditionCrew().ListExposedArtefactIds;
        // The limit holds only for adding: something already on display can be hidden even when
        // every place is taken.
        if (!exposed.Contains(id) && exposed.Count >= ExpeditionsData.MaxExposedArtefacts)
        {
            return false;
        }

        GetExpeditionCrew().DisplayOrHideArtefact(id);
        SaveExpeditionCrew();
        return true;
    }

    /// <summary>How much there is to see.</summary>
    public int GetMuseumAttractiveness() =>
        GetExpeditionCrew().ListExposedArtefactIds.Sum(id => ExpeditionsData.GetArtefactById(id)?.GetMuseumValue() ?? 0);

    /// <summary>Whoever helps most; anybody where no skill helps.</summary>
    public ExpeditionArcheologist GetBestArcheologistForChoice(ExpeditionChoice choice) => choice.TestType == ExpeditionChoice.ChoiceTestType.Regular
        ? GetListCrewArcheologists().Sample()!
        : GetListCrewArcheologists().MaxBy(archeologist => archeologist.GetBonusForChoice(choice))!;

    /// <summary>Whom the texts call the rival: the coach's own, or any other club as long as he has none.</summary>
    public static BasketballTeam? FindRival(BasketballSeason season, BasketballTeam coachTeam) =>
        season.GetTeamById(coachTeam.RivalTeamId) ?? season.ListTeams.FindAll(other => other != coachTeam).Sample();

    /// <summary>One of the expedition's texts. Whom it is about first stays the journey's main figure.</summary>
    public string TransformText(Expedition expedition, BasketballTeam coachTeam, SportsTeam? rivalTeam, string text, ExpeditionChoice? choice)
    {
        // The linked figure comes first, then whoever is best at the choice if its text names a
        // CHARACTER, then anybody of the crew.
        ExpeditionArcheologist character = expedition.LinkedCharacter
            ?? (choice is not null && text.Contains("CHARACTER", StringComparison.Ordinal) ? GetBestArcheologistForChoice(choice) : GetListCrewArcheologists().Sample()!);
        // Only a text without a choice settles the main figure; the text of a choice leaves it
        // open.
        if (choice is null && expedition.LinkedCharacter is null)
        {
            expedition.LinkedCharacter = character;
            // SaveCurrent writes the current journey, so there is nothing to store for another
            // one.
            if (expedition == current)
            {
                SaveCurrent();
            }
        }

        // RIVALTEAM and TEAMNAME both contain TEAM and are handled before it; keep that order when
        // adding names. Without a rival, the coach's own team stands in.
        text = text
            .PutName("CITY", expedition.City.EscapeTags())
            .PutCoach("COACH", coachTeam)
            .PutTeam("RIVALTEAM", rivalTeam ?? coachTeam)
            .PutShortName("TEAMNAME", coachTeam)
            .PutShortName("TEAM", coachTeam)
            .PutName("PLAYER", coachTeam.ListPlayers.Sample()?.Name.EscapeTags())
            .PutName("CHARACTER", character.FirstName.EscapeTags())
            .PutName("RANDCHAR", character.FirstName.EscapeTags());
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, character), '|');
    }

    /// <summary>
    /// Replaces all candidates at once; those already hired live in the crew's own list and stay.
    /// </summary>
    private void GenerateArcheologists()
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        candidates = [.. Enumerable.Range(0, ExpeditionsData.AvailableArcheologists).Select(_ =>
        {
            ExpeditionArcheologist candidate = new() { Age = RandomExtension.NextInt(YoungestCandidate, OldestCandidate), Name = words.ListLastNames.GenerateText() };
            // First name and portrait both follow IsFemale of the same candidate, so he has to
            // exist before they are drawn.
            candidate.FirstName = NpcRules.DrawFirstName(words, candidate.IsFemale());
            candidate.Avatar = NpcRules.DrawPortrait(candidate.IsFemale());
            string bio = ToldTexts.GetInstance().Draw(ExpeditionsData.ListBios).PutName("FNAME", candidate.FirstName).PutName("NAME", candidate.Name);
            candidate.Bio = Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(bio, candidate), '|');
            return candidate;
        })];
        DataSaver.Save(PrefsAvailableArcheologists, candidates, true);
    }
}
