namespace Vexa.Game.CareerModes;

/// <summary>The universities' two leagues, and how a year changes them.</summary>
public sealed partial class UniversityEngine
{
    private const int FirstLeagueBonus = 1000;
    private const int ChangingLeagues = 2;

    /// <summary>The universities' year ends: a new ranking, two of them change leagues each way, coaches are fired.</summary>
    public void GenerateUniversitiesRanking(SportsTeam coachTeam, List<string> listLastNames, bool isMyPlayerMode)
    {
        CalculateUniversitiesRankings(resetRankingPoints: true);
        List<UniversityData> first = [.. GetRankedListUniversities().Where(university => university.IsInFirstLeague)];
        List<UniversityData> second = [.. GetRankedListUniversities().Where(university => !university.IsInFirstLeague)];
        if (first.Find(university => university.Friendship >= UniversityData.BestFriend) is { } friend && first.IndexOf(friend) >= first.Count - ChangingLeagues)
        {
            LoseFriend(coachTeam, friend);
        }

        first.TakeLast(ChangingLeagues).ToList().ForEach(university => university.DemoteToSecondLeague(FirstLeagueSize, listLastNames.Sample() ?? ""));
        second.Take(ChangingLeagues).ToList().ForEach(university => university.PromoteToNewLeague(FirstLeagueSize - 1));
        first[0].ChampionTitles++;
        Career.Inbox.SendUniversityRankingMessages(UniversityMetadatas, first, second);
        if (IsManagingUniversity())
        {
            FinishSeasonForMyUniversity(isCollegeMode: false);
        }
        else if (!isMyPlayerMode && CanTakeOwnership(second[^1], coachTeam) && UniversityMetadatas.GetMetadataById(second[^1].Id) is { } metadata)
        {
            Career.Inbox.SendMyUniversityHiringMessage(coachTeam, second[^1], metadata);
        }

        // The draft ranks them once more before the next year ends, which is measured against this one.
        GetListUniversities().ForEach(university => university.LastYearRanking = university.Ranking);
        SaveListUniversitiesSync();
    }

    /// <summary>Their coaches stay another year, also in careers that have nothing to do with them.</summary>
    public void OnYearEnded()
    {
        GetListUniversities().ForEach(university => university.CoachYearAtUniversity++);
        SaveListUniversitiesSync();
    }

    /// <summary>The universities are ranked anew by whom they sent to the draft.</summary>
    public void OnDraftEnded() => CalculateUniversitiesRankings(resetRankingPoints: false);

    private void CalculateUniversitiesRankings(bool resetRankingPoints)
    {
        foreach (UniversityData university in GetListUniversities().Where(university => university.IsInFirstLeague))
        {
            university.AddRankingPoints(FirstLeagueBonus);
        }

        foreach ((int place, UniversityData university) in GetListUniversities().OrderByDescending(university => university.RankingPoints).Index().ToList())
        {
            university.Ranking = place;
            if (resetRankingPoints)
            {
                university.RankingPoints = 0;
            }
        }
    }

    /// <summary>The friend is told to go, and may look for work at the coach's minor team.</summary>
    private void LoseFriend(SportsTeam coachTeam, UniversityData university)
    {
        if (UniversityMetadatas.GetMetadataById(university.Id) is not { } metadata)
        {
            return;
        }

        Career.Inbox.SendUniversityBestFriendFiredMessage(coachTeam, university, metadata);
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.OnUniversityCoachRetires(university, GetUniversityName(metadata, university)) == true)
        {
            DataContainer.Instance.SaveMinorTeam();
        }
    }
}
