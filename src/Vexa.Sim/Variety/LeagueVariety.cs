/*
 * Lets coaches play six careers of six years and listens in on the way. Ask wraps each coach in a
 * Reader, which lets the coach do his day first and then, every fifth day of the regular season,
 * samples players, press, assistants and rival clubs. The Reader lives as long as its career, so
 * its set of known memories and traits carries over from year to year. What it hears goes into the
 * book under labels that Expect and Count must spell alike.
 */
using Vexa.Sim.Promises;

namespace Vexa.Sim.Variety;

/// <summary>How the coach's players feel, and what everybody around his club says: the press, his assistants, players who are offered a contract, and other clubs.</summary>
internal static class LeagueVariety
{
    private const int Careers = 6;
    private const int Years = 6;

    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { AreInjuriesEnabled = true }, isAnywhere: true);
        // The seed's parity picks the coach, so both kinds play: seed 4 gets the AmbitiousCoach,
        // seed 5 the TourCoach who spends points.
        career.Coach = new Reader(seed % 2 == 0 ? new AmbitiousCoach() : new TourCoach(spendsPoints: true), book);
        for (int year = 0; year < Years; year++)
        {
            await career.PlayYear();
        }
    });

    private sealed class Reader(ISimulatedCoach coach, VarietyBook book) : Witness(coach)
    {
        private const int DaysBetweenVisits = 5;
        private const int Proposals = 20;
        private const int WantedFreeAgents = 8;

        /// <summary>What stays with a player for weeks is counted once.</summary>
        private readonly HashSet<string> known = [];

        public override async Task BeginDay(BasketballSeason season)
        {
            // The wrapped coach acts first, so the visits below see the club as he leaves it that
            // day.
            await base.BeginDay(season);
            // Only days 0, 5, 10 and so on of the regular season pass, and only if the coach's
            // team is found in this season; otherwise the day is left uncounted.
            if (season is { IsPreseason: false, IsInPlayoffs: false } && season.CurrentDay % DaysBetweenVisits == 0
                && season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team)
            {
                VisitPlayers(team);
                ReadPreviews(season);
                AskAssistants(season, team);
                AskClubs(season, team);
            }
        }

        private void VisitPlayers(BasketballTeam team)
        {
            book.Expect<NpcPersonality.Temperament>("Moods of his players");

            // These coaches offer what a player asks, so nobody refuses them. Few marriages end so soon.
            book.Expect("What his players remember", Enum.GetValues<NpcMemory.MemoryType>().Except([NpcMemory.MemoryType.ContractFailure]), rarest: 0.01);
            book.Expect("Traits of his players", WillEngine.GetInstance().WillData.ListWillTraitMetadatas.Select(trait => trait.Id));
            foreach (BasketballPlayer player in team.ListPlayers)
            {
                NpcPersonality person = FeelingsEngine.GetInstance().GetNpcPersonality(player.Id);
                book.Count("Moods of his players", person.GetCurrentTemperament());
                // Whole-number division groups morale into bands: 87 is counted as 8, and 80 as
                // well.
                book.Count("Morale of his players, in tens", player.Morale / 10);
                book.Count("Loves of his players", person.GetLoveRelationship()?.Type.ToString() ?? "none");
                // Add returns true only for an id that is new to the set, so the filter picks the
                // new memories and marks them as known in one step.
                person.ListMemories.FindAll(memory => known.Add(memory.Id)).ForEach(memory => book.Count("What his players remember", memory.Type));
                // Different players can have the same trait, so the player's id is part of the
                // key. With the trait id alone, only the first player to have it would be counted.
                WillEngine.GetInstance().GetTraitsForPlayer(player).FindAll(trait => known.Add(player.Id + trait.MetadataId))
                    .ForEach(trait => book.Count("Traits of his players", trait.MetadataId));
            }
        }

        private void ReadPreviews(BasketballSeason season)
        {
            book.Expect("Reporters before a match", GameAssets.Get<MediaQuotes>().ListMediaQuotesReporter);
            book.Expect<BasketballPlayer.PlayerArchetype>("Kinds of players in the league");
            // A day without a game day yields null, which becomes an empty list, so the loop
            // simply doesn't run.
            foreach (BasketballGameScore game in season.GetGameDay(season.CurrentDay)?.ListGameScores ?? [])
            {
                // Both clubs must be found in the season before a preview can be made; otherwise
                // the game is passed over.
                if (season.GetTeamById(game.VisitorTeamId) is { } visitor && season.GetTeamById(game.HomeTeamId) is { } home)
                {
                    book.Count("Reporters before a match", MatchPreview.Of(season, visitor, home).Reporter);
                }
            }

            foreach (BasketballPlayer player in season.GetAllListPlayers())
            {
                CareerOutlook outlook = new(player);
                book.Count("Kinds of players in the league", player.GetPlayerArchetype());
                if (outlook.IsKnown)
                {
                    // Only the direction is counted: from 70 to 75 gives 1, from 75 to 70 gives
                    // -1, no change gives 0. A future level of null goes under its own text.
                    book.Count("What becomes of players", outlook.FutureLevel is { } level ? Math.Sign(level - outlook.PastLevel) : "nobody can tell");
                }
            }
        }

        private void AskAssistants(BasketballSeason season, BasketballTeam team)
        {
            AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
            foreach (AssistantCoaches.CoachType job in Enum.GetValues<AssistantCoaches.CoachType>())
            {
                if (StaffAdvice.Ask(staff, job, team) is { } advice)
                {
                    // Each job has its own label, and the level is joined to the text, so the same
                    // words at two levels count as two answers.
                    book.Count($"What the assistant for {job} says", $"{advice.Text} {advice.Level}");
                }
            }

            // The best rated free agents stand in for those a club would approach; the whole list
            // would be far longer to question on each visit.
            IEnumerable<BasketballPlayer> wanted = season.GetFreeAgentsTeam().ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(WantedFreeAgents);
            foreach (BasketballPlayer player in team.ListPlayers.Concat(wanted))
            {
                // The third argument is the side the player comes from: the coach's own team for a
                // renewal, the free agents for a signing.
                ContractTalks talks = new(season, team, team.HasPlayer(player) ? team : season.GetFreeAgentsTeam(), player);
                // Advice is asked only where the player doesn't refuse to talk and the staff has a
                // leading assistant.
                if (talks.GetRefusal() is null && staff.GetCoachByType(AssistantCoaches.CoachType.LEADER) is { } leader)
                {
                    book.Count("What the leading assistant says of an offer", talks.GetAdvice(leader));
                }
            }
        }

        private void AskClubs(BasketballSeason season, BasketballTeam team)
        {
            if (!season.AreTradesOpen())
            {
                return;
            }

            // The steps are compared by their order in the enum. The same bound is used on the
            // answers below, so expected and counted values cover the same range.
            book.Expect("Other clubs on a trade", Enum.GetValues<TradeAnswer.Step>().Where(step => step > TradeAnswer.Step.Impossible));
            TradeDesk desk = new(season, team);
            for (int i = 0; i < Proposals; i++)
            {
                // The pattern also turns away null, so a proposal without an answer counts nothing
                // but still uses up one of the twenty tries.
                if (desk.DrawProposal().Ask() is { Mood: > TradeAnswer.Step.Impossible } answer)
                {
                    book.Count("Other clubs on a trade", answer.Mood);
                }
            }
        }
    }
}
