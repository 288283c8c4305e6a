/*
 * Checks what happens when the engine pauses to apply the rules: duel.Checks.Run takes new events,
 * deals with downed members and lost life, and resolves the abilities this triggers. Note makes a
 * card write a word into a shared list when its event comes, so the list shows which abilities
 * resolved and in what order. Each case gets its own Duel and list from xUnit.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Rules;

public class CheckTimingTests : EngineTest
{
    readonly Duel duel = new();
    readonly List<string> order = [];

    static GameEvent Event(GameEventType type) => new() { Type = type };

    void Note(CardInstance card, GameEventType type, string word) => card.When(type, _ => order.Add(word));

    [Fact]
    public void All_abilities_of_the_turn_player_resolve_first_also_those_triggered_meanwhile()
    {
        // Ben's ability is registered first, so the order expected below cannot come from the
        // order of registration.
        Note(duel.Ben.Oshi, GameEventType.CardDrawn, "Ben");
        duel.Ana.Oshi.When(GameEventType.CardDrawn, state =>
        {
            order.Add("Ana");
            // Queued while Ben's ability is still waiting. It triggers Ana's center, which must go
            // before him because she is the turn player.
            state.QueuedEvents.Add(Event(GameEventType.HpRestored));
        });
        Note(duel.Ana.Stage.Center!.TopCard, GameEventType.HpRestored, "Ana again");
        duel.State.TurnPlayerIndex = 0;

        duel.Checks.Run(duel.State, [Event(GameEventType.CardDrawn)]);

        Assert.Equal(["Ana", "Ana again", "Ben"], order);
        Assert.Empty(duel.State.PendingTriggers);
    }

    [Fact]
    public void A_downed_member_and_her_attachments_still_trigger_and_her_cards_go_to_the_archive()
    {
        var downed = duel.Ben.Adds(Duel.Member(hp: 50));
        var fan = downed.Attach(Duel.Support(SupportSubtype.Fan));
        var cheer = downed.Attach(Duel.Cheer(CardColor.Blue));
        // Colors given to a cheer on the stage must be gone once it lies in the archive.
        cheer.AdditionalCheerColors.Add(CardColor.Red);
        cheer.RegardedCheerColor = CardColor.Red;
        duel.Ben.Life.Put(duel.Ben.Owns(Duel.Cheer(CardColor.White)));
        Note(downed.TopCard, GameEventType.VeskamemDowned, "member");
        Note(fan, GameEventType.VeskamemDowned, "fan");
        Note(duel.Ana.Oshi, GameEventType.VeskamemDowned, "opponent");
        downed.DamageTaken = 50;

        // No event is passed in: the damage of 50 against 50 HP has to be noticed by the check
        // itself.
        duel.Checks.Run(duel.State, null);

        Assert.Equal(["opponent", "member", "fan"], order);
        Assert.Equal([downed.TopCard, fan, cheer], duel.Ben.Archive.Cards);
        Assert.Empty(cheer.AdditionalCheerColors);
        Assert.Null(cheer.RegardedCheerColor);
        Assert.Equal((1, 0, 1), (duel.Ben.Life.Count, duel.Ben.LifeDamage, duel.Ben.MembersDownedDuringThisOpponentTurn));
        // The lost life is the white cheer put there above, and it ends up attached to Ben's
        // center.
        Assert.Equal(CardColor.White, Assert.Single(duel.Ben.Stage.Center!.Attached).Definition.Color);
    }

    [Fact]
    public void Nothing_resolves_once_the_match_is_decided()
    {
        Note(duel.Ben.Stage.Center!.TopCard, GameEventType.VeskamemDowned, "too late");
        duel.Ben.Stage.Center!.DamageTaken = 100;

        duel.Checks.Run(duel.State, null);

        Assert.Equal(GameResult.Player1Wins, duel.State.Result);
        Assert.Empty(order);
        // The ability was triggered but stays pending, since the result came before its turn to
        // resolve.
        Assert.Single(duel.State.PendingTriggers);
    }

    [Fact]
    public void Cheers_and_hand_cards_that_an_ability_archives_are_told_once()
    {
        var (member, hand) = (duel.Ana.Stage.Center!, duel.Ana.Holds(Duel.Member()));
        member.Cheers(CardColor.Red, CardColor.Blue);
        // A copy is needed, because the ability below empties the list of attached cards.
        var cheers = member.Attached.ToArray();
        var told = new List<GameEvent>();
        duel.Ana.Oshi.When(GameEventType.CardDrawn, _ =>
        {
            // The ability moves the cards by hand and queues no event, so the check has to find
            // out for itself what was archived.
            foreach (var card in cheers.Append(hand)) duel.Ana.Archive.PlaceOnTop(card);
            member.Attached.Clear();
            duel.Ana.Hand.Cards.Clear();
        });
        // One of the two is saved: only one counts as archived this turn.
        duel.Ben.Oshi.Replaces(GameEventType.CheerArchived, evt =>
        {
            told.Add(evt);
            // Two cheers went to the archive, and 2 - 1 leaves 1 to be counted, while the event
            // still lists both cards.
            return evt.WithAmount(evt.Amount - 1);
        });
        duel.Ben.Oshi.When(GameEventType.HandCardsArchived, _ => order.Add("hand"));

        duel.Checks.Run(duel.State, [Event(GameEventType.CardDrawn)]);

        var archived = Assert.Single(told);
        Assert.Equal(cheers, archived.ArchivedCheers);
        Assert.Same(member, archived.Veskamem);
        Assert.Equal(1, duel.Ana.CheersArchivedFromStageThisTurn);
        Assert.Equal(["hand"], order);
    }

    /// <summary>
    /// A member costs one life, or two if she is buzz or her text says so. The change comes on top:
    /// 2 + 1 gives 3, while 1 - 3 stops at 0.
    /// </summary>
    [Theory]
    [InlineData(false, null, 0, 1)]
    [InlineData(true, null, 0, 2)]
    [InlineData(false, "[life-2]", 0, 2)]
    [InlineData(false, null, -3, 0)]
    [InlineData(true, null, 1, 3)]
    public void A_downed_member_costs_life(bool buzz, string? text, int change, int lost)
    {
        var member = duel.Ben.Adds(Duel.Member());
        member.TopDefinition.IsBuzz = buzz;
        member.TopDefinition.AbilityText = text;
        duel.Ben.Oshi.LosesLife(life => life + change);

        Assert.Equal(lost, RulesResolution.LifeDamageFor(duel.State, duel.Ben, member));
    }

    [Theory]
    [InlineData(1, 1, GameResult.Draw)]
    [InlineData(1, 0, GameResult.Player2Wins)]
    [InlineData(0, 1, GameResult.Player1Wins)]
    [InlineData(0, 0, GameResult.Ongoing)]
    public void Who_loses_the_last_life_loses_after_placing_it(int ana, int ben, GameResult result)
    {
        (duel.Ana.LifeDamage, duel.Ben.LifeDamage) = (ana, ben);
        duel.Checks.Run(duel.State, null);
        Assert.Equal(result, duel.State.Result);
        // Each lost life still reaches its owner's center, even when its loss decides the match;
        // only then is the result settled.
        Assert.Equal((ana, ben), (duel.Ana.Stage.Center!.Attached.Count, duel.Ben.Stage.Center!.Attached.Count));
    }
}
