using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Takes a support back for a downed opponent, and hits a bloomed member.</summary>
public sealed class qSD12_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhatKnowledgeCanBeObtained(card, host), new CouldYouRefrainFromUnderestimatingUs(card)];

    sealed class WhatKnowledgeCanBeObtained(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        const string Used = "gift:What Knowledge Can Be Obtained";

        protected override bool Applies(GameEvent evt, GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            // One art can down two members, and both trigger before the first answer.
            if (!UseOnceThisTurn(state, Used)) return;
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsFreeSupport, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsFreeSupport(CardInstance card) => card.Definition is { CardType: CardType.Support, IsLimited: false };
    }

    sealed class CouldYouRefrainFromUnderestimatingUs(CardInstance card) : ArtsEffect(card, "Could You Refrain from Underestimating Us?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var friends = Count.Members(Controller, Advent.Has);
            if (friends == 0) return;
            var victim = VeskamemChoice.PickOne(
                state.Opponent(Controller).Stage.All(), member => member.TopDefinition.BloomLevel != BloomLevel.Debut, Prompts.OpposingMember);
            SpecialDamage.Deal(state, victim, 10 * friends, Source);
        }
    }
}
