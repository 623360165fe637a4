/*
 * Gathers what waits for the coach as HubCall records, shows the first few in CallPanel and opens
 * the right place when one is clicked. FindCalls yields them in order of importance, and ShowCalls
 * stops asking as soon as its places are filled. Each record becomes the DataContext of its
 * button, where OnCallClick finds it again. Trades and contracts take ways of their own there
 * instead of plain navigation.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;
using Matter = Vexa.Game.Basketball.CoachsDesk.Matter;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Everybody besides the team who waits for the coach. Only a few speak up at a time.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>
    /// Upper limits, not targets: with fewer calls the panel shows fewer.
    /// </summary>
    private const int MostCalls = 3;
    private const int MostCallsInSmallWindow = 2;

    private void ShowCalls(BasketballSeason current, BasketballTeam team)
    {
        // Take ends the iterator early, so sources further down aren't asked once the places are
        // full. ToList runs it just once and fixes the result.
        CallPanel.ItemsSource = FindCalls(current, team)
            .Take(Look.GetIsCompact(this) ? MostCallsInSmallWindow : MostCalls)
            .ToList();
        CallPanel.IsVisible = CallPanel.ItemCount > 0;
    }

    /// <summary>
    /// The order of the yields is the priority. With one franchise call, one urgent item, an offer
    /// and new tasks, a normal window shows the first three and a small one the first two; the
    /// tasks must wait. Moving a block changes what the coach gets to see.
    /// </summary>
    private IEnumerable<HubCall> FindCalls(BasketballSeason current, BasketballTeam team)
    {
        foreach (HubCall call in FindFranchisePlayersCalls(current, team))
        {
            yield return call;
        }

        // Read once and walked twice: urgent items here, the others at the very end, so those
        // appear only if nothing else has filled the places.
        List<CoachsDesk.Item> desk = CoachsDesk.GetItems(current, team);
        foreach (CoachsDesk.Item item in desk.Where(item => item.IsUrgent))
        {
            yield return Describe(item, team);
        }

        ProdigyEngine prodigies = ProdigyEngine.GetInstance();
        if (PlayerProfile is { } profile && prodigies.IsWaiting(profile))
        {
            // The character is taken as present because IsWaiting has just said yes.
            string text = prodigies.IsYearOver(prodigies.GetCharacter()!) ? "hub_prodigy_year_over" : "hub_prodigy_text";
            yield return new HubCall(MaterialIconKind.StarShootingOutline, GetString("hub_prodigy"), GetString(text), typeof(ProdigyMainScreen));
        }

        if (StadiumEngine.GetInstance().IsChefChallengeAvailable(current, team.Id))
        {
            yield return new HubCall(MaterialIconKind.ChefHat, GetString("hub_chef"), GetString("hub_chef_text"), typeof(StadiumChefChallengeScreen));
        }

        if (ExpeditionEngine.GetInstance().GetCurrentExpedition() is { HasChoiceToMake: true } expedition)
        {
            // A finished expedition opens its main screen, one still under way the story where the
            // choice is made.
            yield return expedition.IsFinished
                ? new HubCall(MaterialIconKind.CompassOutline, GetString("hub_expedition"), GetString("hub_expedition_back"), typeof(ExpeditionMainScreen))
                : new HubCall(MaterialIconKind.CompassOutline, GetString("hub_expedition"), GetString("hub_expedition_text"), typeof(ExpeditionStoryScreen));
        }

        // An invitation can wait, and does: until he has looked at it.
        if (FindOffer(current) is { } offer)
        {
            yield return offer;
        }

        if (FindNewTasks() is { } tasks)
        {
            yield return tasks;
        }

        foreach (CoachsDesk.Item item in desk.Where(item => !item.IsUrgent))
        {
            yield return Describe(item, team);
        }
    }

    /// <summary>
    /// Turns a desk item into a call; Count goes into the texts that name a number. The arms that
    /// take element [0] list their challenges or prospects anew, and rely on such a list having an
    /// entry whenever its matter is on the desk. The calls for trades and contracts carry no
    /// arguments, because OnCallClick handles these two screens itself. The last arm takes every
    /// matter not named, so a new one needs its own arm or it appears as empty chairs.
    /// </summary>
    private HubCall Describe(CoachsDesk.Item item, BasketballTeam team) => item.What switch
    {
        Matter.Rewards => new(MaterialIconKind.CheckCircleOutline, GetString("hub_rewards"), GetString("hub_rewards_text", item.Count), typeof(ChallengesScreen)),
        Matter.FavoritePlayer => new(MaterialIconKind.HeartOutline, GetString("hub_favorite"), GetString("hub_favorite_text"), typeof(FavoritePlayerScreen)),
        Matter.AlmostAchieved => DescribeAlmostAchieved(CoachsDesk.ListAlmostAchieved()[0]),
        Matter.SkillToLearn => InviteToLearn(team, GetString("hub_skill_text")),
        Matter.SkillAlmostEarned => InviteToLearn(team, GetString("hub_skill_almost_text", item.Count)),
        Matter.StandIns => new(MaterialIconKind.AccountPlusOutline, GetString("free_agents"), GetString("hub_stand_ins_text", item.Count), typeof(LineupScreen), new LineupArgs { IsFreeAgents = true }),
        Matter.TradeDeadline => new(MaterialIconKind.CalendarAlertOutline, GetString("hub_deadline"), GetString("hub_deadline_text", item.Count), typeof(TradesScreen)),
        Matter.TradeOffers => new(MaterialIconKind.SwapHorizontal, GetString("hub_offers"), GetString("hub_offers_text", item.Count), typeof(TradesScreen)),
        Matter.EndingContracts => new(MaterialIconKind.FileSign, GetString("hub_contracts"), GetString("hub_contracts_text", item.Count), typeof(ContractOfferScreen)),
        Matter.ReadyProspects => new(MaterialIconKind.FlowerOutline, GetString("hub_prospect_ready"), GetString("hub_prospect_ready_text", Prospects.ListReady(team)[0].Name), typeof(MinorTeamScreen)),
        Matter.AlmostReadyProspects => new(MaterialIconKind.SproutOutline, GetString("hub_prospect_almost"), GetString("hub_prospect_almost_text", Prospects.ListAlmostReady(team)[0].Name), typeof(MinorTeamScreen)),
        Matter.SchoolBudget => new(MaterialIconKind.SchoolOutline, GetString("hub_school"), GetString("hub_school_budget_text"), typeof(HighSchoolMainScreen)),
        Matter.SchoolSpots => new(MaterialIconKind.SchoolOutline, GetString("hub_school"), GetString("hub_school_recruits_text", item.Count), typeof(HighSchoolMainScreen)),
        Matter.AllStarDays => new(MaterialIconKind.StarOutline, GetString("hub_all_stars"), GetString("hub_all_stars_text"), typeof(ArticleScreen), new ArticleArgs(BasketballArticlesEngine.AllStarGameId)),
        Matter.UniversityBudget => new(MaterialIconKind.Bank, GetString("hub_university"), GetString("hub_university_text"), typeof(MyUniversityScreen)),
        Matter.IdleScouts => new(MaterialIconKind.Binoculars, GetString("hub_scouts"), GetString("hub_scouts_text", item.Count), typeof(DraftScreen)),
        _ => new(MaterialIconKind.SeatOutline, GetString("hub_chairs"), GetString("hub_chairs_text", item.Count), typeof(FrontOfficeScreen)),
    };

    /// <summary>
    /// The casts cut off fractions, so progress of 47.8 towards 50 reads as 47 and isn't rounded
    /// up.
    /// </summary>
    private HubCall DescribeAlmostAchieved(Challenge challenge) => new(
        MaterialIconKind.Basketball,
        challenge.Title,
        GetString("hub_almost_text", Figures.Grouped((int)challenge.Progress), Figures.Grouped((int)challenge.ValueToAchieve)),
        typeof(ChallengesScreen));

    /// <summary>
    /// Serves both skill matters, which differ only in their text. FindPupil has to find somebody,
    /// which is taken for granted while such a matter is on the desk.
    /// </summary>
    private HubCall InviteToLearn(BasketballTeam team, string text)
    {
        BasketballPlayer pupil = EpicEngine.GetInstance().FindPupil(team)!;
        return new HubCall(MaterialIconKind.FamilyTree, GetString("hub_skill", pupil.Name), text, typeof(PlayerSkillsTreeScreen), new PlayerDetailsArgs(team.Id, pupil.Id));
    }

    /// <summary>Straight to the talks; with several players, the coach says with whom.</summary>
    private async Task OfferExtension()
    {
        // Season and team are read at the click, not carried over from the moment the call was
        // made.
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        List<BasketballPlayer> players = CoachsDesk.ListEndingContracts(current, team);
        // A single player needs no question. Otherwise the popup asks, and beside each name stands
        // the contract, or a note that he is unhappy if his morale is below the least that talks
        // need.
        BasketballPlayer? player = players.Count == 1
            ? players[0]
            : await new PlayerPickerPopup().Show(GetString("hub_contracts"), team, players, player =>
                player.Morale < ContractTalks.LeastMorale ? GetString("hub_contracts_unhappy") : LineupRow.DescribeContract(player));
        // Without a chosen player the coach stays on the hub.
        if (player is not null)
        {
            NavigateToScreen<ContractOfferScreen>(new ContractOfferArgs(team.Id, player.Id, isFreeAgent: false));
        }
    }

    /// <summary>
    /// The order of the cases matters: an offer goes first whatever its screen, then the two
    /// screens with their own way in, and the last case takes any remaining call. A sender without
    /// a HubCall does nothing.
    /// </summary>
    private void OnCallClick(object? sender, RoutedEventArgs e)
    {
        switch ((sender as Button)?.DataContext)
        {
            case HubCall { Offer: { } step } call:
                OpenOffer(step, call);
                break;
            case HubCall call when call.Screen == typeof(TradesScreen):
                OpenTrades();
                break;
            case HubCall call when call.Screen == typeof(ContractOfferScreen):
                // The handler doesn't wait for the talks; the running task is handed to Watch.
                OfferExtension().Watch();
                break;
            case HubCall call:
                NavigateToScreen(call.Screen, call.Args);
                break;
        }
    }
}
