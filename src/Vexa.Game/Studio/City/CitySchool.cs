namespace Vexa.Game.Studio;

/// <summary>What the players of the street clubs learn, and what it costs.</summary>
internal static class CitySchool
{
    /// <summary>Takes the price of a lesson. What it taught comes with the next team that the coach sends.</summary>
    public static void Sell(StudioRequest request, CityRecord record, MpCityTeam club)
    {
        int price = request.GetInt("transationAmount");
        if (club.GetPlayerById(request["playerId"]) is not { } player
            || price < 1
            || !Enumerable.Range(0, MpCityPlayer.RatingsCount).Any(rating => club.GetTrainingPrice(player.GetRating(rating)) == price))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        club.TrainingPoints = CityDesk.Pay(club.TrainingPoints, price);
        record.PaidTrainings.Add(new CityTraining(player.Id, price));
    }

    /// <summary>
    /// Gives the five that were sent the ratings that hold: those known here, and each new point that was paid for. The coach's own computer may
    /// remember an earlier or a later day, when files were damaged there or here. What was paid and never learned is given back.
    /// </summary>
    public static void Grade(MpCityTeam sent, CityRecord record, MpCityTeam club)
    {
        foreach (MpCityPlayer player in sent.ListPlayers)
        {
            MpCityPlayer known = club.GetPlayerById(player.Id) ?? throw new StudioRefusal("studio_refused_city_known");
            for (int i = 0; i < MpCityPlayer.RatingsCount; i++)
            {
                int rating = known.GetRating(i);
                while (rating < player.GetRating(i) && record.PaidTrainings.Remove(new CityTraining(player.Id, club.GetTrainingPrice(rating))))
                {
                    rating++;
                }

                player.SetRating(i, rating);
            }
        }

        club.TrainingPoints += record.PaidTrainings.Sum(training => training.Price);
        record.PaidTrainings.Clear();
    }
}
