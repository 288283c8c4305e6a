using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetMemberEffect
{
    /// <summary>An art that does more than its printed damage.</summary>
    sealed class Art(CardInstance source, string artName) : ArtsEffect(source, artName), IArtsRule
    {
        public bool CanUse(GameState state, VeskamemStack attacker) =>
            Source.Definition.CardNumber != "qBP07-060" || Controller.Archive.Cards.Count(Effects.IsSupport) >= 4;

        public bool? AllowsTarget(GameState state, VeskamemStack attacker, VeskamemStack target) =>
            attacker.TopDefinition.CardNumber == "qBP08-059" && HasSixRedCheers && target.TopDefinition.BloomLevel != BloomLevel.Debut
            && state.Opponent(Controller).Stage.Back.Contains(target) ? true : null;

        public override int KnownBonus(GameState state, VeskamemStack? target) =>
            Effects.HostOf(Source, state) is { } host ? new MemberArtsDamage(Source, host, state, ArtName).KnownBonus(target) : 0;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            Effects.HostOf(Source, state) is { } host
                ? Math.Max(0, damageSoFar + new MemberArtsDamage(Source, host, state, ArtName).DecidedBonus())
                : damageSoFar;

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            new MemberArtsSideEffects(Source, self, target, targetDowned, state, ArtName).Resolve();

        bool HasSixRedCheers => Count.Attached(Controller, Effects.IsRedCheer) >= 6;
    }
}
