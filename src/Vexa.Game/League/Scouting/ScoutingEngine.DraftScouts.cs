/*
 * Keeps the coach's draft scouts and the market of those for hire in one DraftScouts object,
 * loaded on first use and written back by SaveDraftScouts. New scouts come from
 * GenerateDraftScout, whether they are ordinary, legendary or retired players, and the last two
 * are then adjusted. GenerateListDraftScouts just returns its list, while OnPlayerRetires and
 * OnSeasonEnds add to the market directly. OnPlayerRetires does not save; the season's end, a
 * scout's retirement and a title do.
 */
namespace Vexa.Game.League;

/// <summary>The draft scouts: the coach's three, and those for hire.</summary>
public sealed partial class ScoutingEngine
{
    private const int ScoutsForHire = 7;
    private const int ScoutsForHireNextSeason = 8;
    private const int LegendaryScoutChance = 4;
    private const int LegendarySkill = 99;

    private DraftScouts? draftScouts;

    /// <summary>
    /// Where nothing is stored, the new object is kept in the field, so later calls change and save
    /// the same one.
    /// </summary>
    public DraftScouts GetDraftScouts() => draftScouts ??= DataSaver.Load<DraftScouts>(PrefsScoutingDraft, true) ?? new DraftScouts();

    public void SaveDraftScouts() => DataSaver.Save(PrefsScoutingDraft, GetDraftScouts(), true);

    public void ImportDraftGameSave(DraftScouts? draftScouts)
    {
        // A game save without draft scouts leaves the present ones in place.
        if (draftScouts is not null)
        {
            this.draftScouts = draftScouts;
            SaveDraftScouts();
        }
    }

    /// <summary>A new list of scouts for hire; now and then the legendary one is on it.</summary>
    public List<DraftScout> GenerateListDraftScouts(List<string> listNames, List<string> listCities, int maxUniversityId)
    {
        List<DraftScout> scouts = [.. Enumerable.Range(0, ScoutsForHire).Select(_ => GenerateDraftScout(listNames, listCities, maxUniversityId))];
        // The legendary scout comes on top of the seven, which makes eight.
        if (RandomExtension.RollD100() <= LegendaryScoutChance)
        {
            scouts.Add(GenerateLegendaryScout(maxUniversityId));
        }

        return scouts;
    }

    public DraftScout GenerateDraftScout(string name, int universityId, int age, string originCity)
    {
        DraftScout scout = new(name, universityId, age, originCity);
        GenerateGenericScout(scout);
        return scout;
    }

    public DraftScout GenerateLegendaryScout(int maxUniversityId)
    {
        DraftScout scout = GenerateDraftScout("Corvane", RandomExtension.NextInt(0, maxUniversityId), 24, "Houston");
        // Set after GenerateDraftScout so that these values stand. When a scout's judgment reaches
        // 99, DrawFactor returns exactly 1 and the draft report gives the true rating, up to the
        // cap of 80.
        scout.LeaderSkill = LegendarySkill;
        scout.GuardsSkill = LegendarySkill;
        scout.ForwardsSkill = LegendarySkill;
        scout.FirstName = "Legendary";
        scout.IsLegendary = true;
        scout.Bio = ScoutingMetadata.LegendaryScoutBio;
        scout.Gender = Npc.GenderMale;
        scout.Avatar = "npc_portrait_male_5";
        return scout;
    }

    /// <summary>Now and then a player who retires joins the scouts for hire; answers whether he does. The caller saves them.</summary>
    public bool OnPlayerRetires(SportsPlayer player, List<string> listCities)
    {
        if (RandomExtension.RollD100() > ScoutingMetadata.ProbabilityForRetiredToScout)
        {
            return false;
        }

        string city = string.IsNullOrEmpty(player.OriginCity) ? listCities.Sample() ?? "" : player.OriginCity;
        DraftScout scout = GenerateDraftScout(player.Name, player.UniversityId, player.Age, city);
        scout.IsFormerPlayer = true;
        // Must come before the bio, which is written from the scout and his nickname; otherwise it
        // would use those he was generated with.
        TakeIdentity(scout, player);
        scout.Bio = GenerateScoutBio(scout, ScoutingMetadata.ListRetiredPlayerScoutBios.Sample() ?? "", scout.Nickname);
        TakeExperience(scout, player);
        GetDraftScouts().ListAvailableScouts.Add(scout);
        return true;
    }

    /// <summary>The scouts age and retire, and the list of scouts for hire is filled up.</summary>
    public void OnSeasonEnds(List<string> listNames, List<string> listCities, int maxUniversityId)
    {
        DraftScouts scouts = GetDraftScouts();
        scouts.OnSeasonEnds();
        // Fills up to eight and removes nobody: with five left three are added, with nine none. No
        // legendary scout is drawn here.
        while (scouts.ListAvailableScouts.Count < ScoutsForHireNextSeason)
        {
            scouts.ListAvailableScouts.Add(GenerateDraftScout(listNames, listCities, maxUniversityId));
        }

        SaveDraftScouts();
    }

    public void RetireDraftScout(DraftScout scout)
    {
        GetDraftScouts().RetireDraftScout(scout);
        SaveDraftScouts();
    }

    /// <summary>The league honors one of the coach's scouts, if the job that it looks at is filled.</summary>
    public void AddScoutOfYearTitle(SportsTeam coachTeam)
    {
        // Without a scout to honor, nothing is saved and no message goes out.
        if (GetDraftScouts().AddScoutOfYearTitle() is { } scout)
        {
            SaveDraftScouts();
            Career.Inbox.SendScoutOfYearMessage(coachTeam, scout);
        }
    }

    private static void TakeIdentity(DraftScout scout, SportsPlayer player)
    {
        // Comes before the names are copied, or the first name generated here would replace the
        // player's own. Where the genders agree, the scout keeps his portrait.
        if (scout.Gender != player.Gender)
        {
            scout.Gender = player.Gender;
            scout.Avatar = NpcRules.DrawPortrait(scout.IsFemale());
            scout.GenerateFirstNameFromGender(GameAssets.Get<ProceduralTextMetadata>());
        }

        (string firstName, scout.Name) = NpcRules.SplitName(player.Name);
        // The first name split from the full name counts first, then the player's FirstName, then
        // the one the scout already has.
        scout.FirstName = firstName.Length > 0 ? firstName : player.FirstName.Length > 0 ? player.FirstName : scout.FirstName;
        scout.Nickname = player.Nickname.Length > 0 ? player.Nickname : scout.Nickname;
    }

    /// <summary>Who was good at a position knows who else is.</summary>
    private static void TakeExperience(DraftScout scout, SportsPlayer player)
    {
        // At level 3 this passes 15 points to leadership and 21 to one position. An MVP gets 10
        // more for leadership and 16 for both positions: 25, 37 and 16.
        scout.ImproveLeadership(5 * player.PlayerLevel);
        // A player for whom IsForGuardsScout answers null counts with the forwards here, whereas
        // FindPositionScout finds nobody for him.
        if (player.IsForGuardsScout() == true)
        {
            scout.ImproveGuardsSkill(7 * player.PlayerLevel);
        }
        else
        {
            scout.ImproveForwardsSkill(7 * player.PlayerLevel);
        }

        if (player.PlayerLevel == SportsPlayer.PlayerLevelAllStar)
        {
            scout.AddTitle(DraftScout.TitleAllStar);
        }

        // Checked apart from the level, so an all-star who is also MVP earns both titles.
        if (player.IsMvp())
        {
            scout.ImproveLeadership(10);
            scout.ImproveGuardsSkill(16);
            scout.ImproveForwardsSkill(16);
            scout.AddTitle(DraftScout.TitleMvp);
        }
    }

    /// <summary>
    /// Draws name, university, age and city at random for an ordinary scout; the caller puts him on
    /// a list.
    /// </summary>
    private DraftScout GenerateDraftScout(List<string> listNames, List<string> listCities, int maxUniversityId) => GenerateDraftScout(
        listNames.Sample() ?? "", RandomExtension.NextInt(0, maxUniversityId), RandomExtension.NextInt(32, 64), listCities.Sample() ?? "");
}
