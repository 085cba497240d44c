/*
 * Keeps the tree of nodes: parents own their children, and the last child lies on top. A node that
 * comes onto a stage is first entered, which builds it once, and then announced, parents before
 * children; leaving undoes both. Handlers called on the way may change the tree, so the walks
 * check their conditions again after each step. Disposing takes a node out, closes the scopes
 * below it and deletes it only after the tick. Measuring and hit testing follow the matrices
 * through the same tree.
 */
#include "engine/display/Node.h"

#include "engine/display/Stage.h"

#include <algorithm>
#include <cassert>
#include <cmath>
#include <numbers>

namespace {
// Calls `step` for each child that `todo` selects, in order. A step may add, take and dispose children: then the search
// starts again from the first child.
template <class Todo, class Step>
void eachOf(const std::vector<std::unique_ptr<Node>>& children, Todo todo, Step step) {
    for (std::size_t i = 0; i < children.size();) {
        Node* child = children[i].get();
        if (todo(*child)) step(*child);
        i = i < children.size() && children[i].get() == child ? i + 1 : 0;
    }
}

// The smallest upright rectangle around `r` after the transform `m`.
Rect around(const Matrix& m, const Rect& r) {
    // All four corners are needed, because after a rotation any of them can be the outermost.
    const Point p = m * Point{r.x, r.y}, q = m * Point{r.right(), r.y}, s = m * Point{r.x, r.bottom()},
                t = m * Point{r.right(), r.bottom()};
    const auto [left, right] = std::minmax({p.x, q.x, s.x, t.x});
    const auto [top, bottom] = std::minmax({p.y, q.y, s.y, t.y});
    return {left, top, right - left, bottom - top};
}

Rect common(const Rect& a, const Rect& b) {
    const double x = std::max(a.x, b.x), y = std::max(a.y, b.y);
    const Rect both{x, y, std::min(a.right(), b.right()) - x, std::min(a.bottom(), b.bottom()) - y};
    // Rectangles that don't meet would give a negative size, so they become the empty one.
    return both.empty() ? Rect{} : both;
}
}  // namespace

Node::Node() = default;
Node::~Node() = default;

Node::Rare::~Rare() {
    if (life) life->open = false;
}

Node::Rare& Node::needRare() {
    if (!rare) rare = std::make_unique<Rare>();
    return *rare;
}

Scope& Node::scope() {
    auto& scope = needRare().scope;
    if (!scope) {
        scope = std::make_unique<Scope>();
        // A scope first asked for after disposal is closed from the start, so nothing new can
        // attach itself to a dead node.
        if (disposed_) scope->close();
    }
    return *scope;
}

std::shared_ptr<const Scope::Life> Node::lifeline() {
    auto& life = needRare().life;
    if (!life) life = std::make_shared<Scope::Life>(!disposed_);
    return life;
}

// ---- the tree

void Node::insert(std::unique_ptr<Node> child, Node* below) {
    assert(child && !child->parent_);
    Node& added = *child;
    // Without `below`, or if it isn't a child of this node, the new child goes on top.
    const auto place = below ? std::ranges::find(children_, below, &std::unique_ptr<Node>::get) : children_.end();
    added.parent_ = this;
    children_.insert(place, std::move(child));
    if (!stage_) return;
    // Entering may run `build`, so the child must already be linked to its parent and owned by the
    // list.
    added.enter(*stage_);
    if (shown_) added.announce();  // otherwise this node is still being built, and announces its children afterwards
}

std::unique_ptr<Node> Node::take() {
    if (stage_) stage_->withdraw(*this, Gone::removed);
    // `withdraw` cancels the touches of this node. A handler that is notified of this may already have removed the
    // node.
    if (!parent_) return nullptr;
    auto& siblings = parent_->children_;
    const auto place = std::ranges::find(siblings, this, &std::unique_ptr<Node>::get);
    auto self = std::move(*place);
    siblings.erase(place);
    // The node is unlinked before `leave` runs, so a `hidden` handler finds it without a parent.
    // Meanwhile `self` keeps it alive.
    parent_ = nullptr;
    leave();
    return self;
}

void Node::dispose() {
    // Deletion waits until after the tick, so a node can dispose itself from its own handler. A
    // node without a parent is ended but not deleted here, since its owner still holds it.
    std::shared_ptr<Node> self = take();
    end();
    if (self) Ticker::current().deleteAfterTick(std::move(self));
}

void Node::clear() {
    while (!children_.empty()) children_.back()->dispose();
}

void Node::raise() {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    const auto place = std::ranges::find(siblings, this, &std::unique_ptr<Node>::get);
    // The others keep their order: raising b in a, b, c, d gives a, c, d, b.
    std::rotate(place, place + 1, siblings.end());
}

void Node::swapWith(Node& sibling) {
    assert(parent_ && parent_ == sibling.parent_);
    auto& siblings = parent_->children_;
    std::iter_swap(std::ranges::find(siblings, this, &std::unique_ptr<Node>::get),
                   std::ranges::find(siblings, &sibling, &std::unique_ptr<Node>::get));
}

bool Node::holds(const Node* node) const {
    while (node && node != this) node = node->parent_;
    return node;
}

void Node::enter(Stage& stage) {
    stage_ = &stage;
    // Passes on a request that was made while the node had no stage.
    if (askedLayOut_) stage.layOut(*this);
    // A node that is taken out and inserted again keeps what it has built.
    if (!std::exchange(built_, true)) {
        touched({});  // finds out whether the node listens to touches: the default `touched` sets `ignoresTouches_`
        build();
    }
    // `build` or a child may take this node off the stage, which ends the walk. Children inserted
    // during `build` have already entered and are passed over.
    eachOf(
        children_, [&](Node& child) { return stage_ && !child.stage_; }, [&](Node& child) { child.enter(stage); });
}

void Node::announce() {
    if (!stage_ || std::exchange(shown_, true)) return;
    shown();
    eachOf(
        children_, [&](Node& child) { return stage_ && !child.shown_; }, [](Node& child) { child.announce(); });
}

void Node::leave() {
    if (!stage_) return;
    if (askedLayOut_) stage_->forgetLayOut(*this);
    // Cleared before `hidden`, so the handler sees the node off the stage. If it inserts the node
    // again, the walk below stops.
    stage_ = nullptr;
    if (std::exchange(shown_, false)) hidden();
    eachOf(
        children_, [&](Node& child) { return !stage_ && child.stage_; }, [](Node& child) { child.leave(); });
}

void Node::end() {
    // The flag comes first, so that scopes and lifelines asked for while the others close are
    // closed, too.
    disposed_ = true;
    if (rare && rare->life) rare->life->open = false;
    if (rare && rare->scope) rare->scope->close();
    for (const auto& child : children_) child->end();
}

void Node::askLayOut() {
    // Asks the stage only once; without a stage, `enter` makes up for it.
    if (std::exchange(askedLayOut_, true)) return;
    if (stage_) stage_->layOut(*this);
}

// ---- place and look

void Node::centrePivot() {
    const Rect own = bounds(*this);
    pivot(own.x + own.width / 2, own.y + own.height / 2);
}

// The size before rotation, in the parent's units; a mirrored node with a negative scale still has
// a positive width.
double Node::width() const { return bounds(*this).width * std::abs(scaleX_); }
double Node::height() const { return bounds(*this).height * std::abs(scaleY_); }

void Node::width(double to) {
    // An empty node has nothing to scale, and its width would be a divisor of 0. With an own width
    // of 50, setting 100 gives a scale of 2.
    if (const double own = bounds(*this).width; own > 0) scaleX(to / own);
}

void Node::height(double to) {
    if (const double own = bounds(*this).height; own > 0) scaleY(to / own);
}

double Node::get(Property what) const {
    const Rect clip = clipRect().value_or(Rect{});
    switch (what) {
        case Property::x:
            return x();
        case Property::y:
            return y();
        case Property::scaleX:
            return scaleX();
        case Property::scaleY:
            return scaleY();
        case Property::alpha:
            return alpha();
        case Property::width:
            return width();
        case Property::height:
            return height();
        case Property::clipX:
            return clip.x;
        case Property::clipY:
            return clip.y;
        case Property::clipWidth:
            return clip.width;
        case Property::clipHeight:
            return clip.height;
    }
    return 0;
}

void Node::set(Property what, double to) {
    Rect clip = clipRect().value_or(Rect{});
    switch (what) {
        case Property::x:
            return x(to);
        case Property::y:
            return y(to);
        case Property::scaleX:
            return scaleX(to);
        case Property::scaleY:
            return scaleY(to);
        case Property::alpha:
            return alpha(to);
        case Property::width:
            return width(to);
        case Property::height:
            return height(to);
        case Property::clipX:
            clip.x = to;
            break;
        case Property::clipY:
            clip.y = to;
            break;
        case Property::clipWidth:
            clip.width = to;
            break;
        case Property::clipHeight:
            clip.height = to;
            break;
    }
    // Only the clip properties get here. A node without a clip stays without one, as a single
    // changed side would make an empty rectangle that hides everything.
    if (clipRect()) clipRect(clip);
}

double Node::get(Tilt what) const {
    return (what == Tilt::rotation ? rotation() : what == Tilt::skewX ? skewX() : skewY()).radians();
}

void Node::set(Tilt what, double radians) {
    const Angle to = Angle::radians(radians);
    what == Tilt::rotation ? rotation(to) : what == Tilt::skewX ? skewX(to) : skewY(to);
}

void Node::visible(bool to) {
    // `exchange` returns the old value, so touches are withdrawn only when a visible node becomes
    // hidden.
    if (std::exchange(visible_, to) && !to && stage_) stage_->withdraw(*this, Gone::hidden);
}

void Node::touchable(bool to) {
    if (std::exchange(touchable_, to) && !to && stage_) stage_->withdraw(*this, Gone::untouchable);
}

void Node::touchAsOne(bool to) {
    if (std::exchange(touchAsOne_, to) || !to || !stage_) return;
    // Goes by index because handlers of withdrawn touches may change the list, which would
    // invalidate iterators.
    for (std::size_t i = 0; i < children_.size(); ++i) stage_->withdraw(*children_[i], Gone::untouchable);
}

void Node::clipRect(std::optional<Rect> to) { needRare().clip = to; }
void Node::tone(Tone to) { needRare().tone = to; }
void Node::halo(Halo to) { needRare().halo = to; }

void Node::slideIn(Point to, double seconds) {
    needRare().goal = to;
    // The goal is stored as well as animated, since `touchMatrix` needs it while the tween runs.
    rare->slidesIn = scope().clock().tween(*this, seconds, {{Property::x, to.x}, {Property::y, to.y}});
}

// ---- measuring

Matrix Node::toRoot() const {
    Matrix m = matrix();
    // The ancestor's matrix stands on the left, so a point passes through the node's own matrix
    // first and the root's last.
    for (const Node* above = parent_; above; above = above->parent_) m = above->matrix() * m;
    return m;
}

// Hidden nodes count, too: otherwise the bounds would jump when something within them blinks.
Rect Node::measure(const Matrix& toSpace) const {
    const Rect own = contents();
    Rect all = own.empty() ? Rect{} : around(toSpace, own);
    for (const auto& child : children_) all = united(all, child->measure(toSpace * child->matrix()));
    // The clip is applied after the children have been united, so parts of them outside it don't
    // count.
    return rare && rare->clip ? common(all, around(toSpace, *rare->clip)) : all;
}

Rect Node::bounds(const Node& space) const {
    // The two common cases need no inverse and no walk up to the root.
    if (&space == this) return measure({});
    if (&space == parent_) return measure(matrix());
    return measure(space.toRoot().inverse() * toRoot());
}

Rect Node::bounds() const { return measure(matrix()); }

Point Node::toStage(Point own) const { return toRoot() * own; }
Point Node::toOwn(Point ofStage) const {
    // Works from the root down: the parent converts the point into its own space first, then this
    // node undoes its own matrix.
    return touchMatrix().inverse() * (parent_ ? parent_->toOwn(ofStage) : ofStage);
}

Matrix Node::touchMatrix() const {
    Matrix m = matrix();
    // While the node slides in, touches treat it as already at its goal: with x at 100 and a goal
    // of 300, the matrix moves by 200.
    if (rare && rare->slidesIn.running()) m.tx += float(rare->goal.x) - x_, m.ty += float(rare->goal.y) - y_;
    return m;
}

// Finds the topmost node at a point given in this node's own space. A hit in a child that isn't
// touchable falls to this node, unless `evenOff` asks for the child itself; `touchAsOne_` claims
// hits in all children.
Node* Node::hit(Point own, bool evenOff) {
    // An untouchable node that doesn't listen lets touches through to what lies behind it,
    // together with its children.
    if (!visible_ || (!touchable_ && ignoresTouches_)) return nullptr;
    if (rare && rare->clip && !rare->clip->contains(own)) return nullptr;
    // Runs backwards, since later children lie on top.
    for (auto child = children_.rbegin(); child != children_.rend(); ++child) {
        const Matrix m = (*child)->touchMatrix();
        // The determinant is 0, so the matrix has no inverse.
        if (m.a * m.d == m.b * m.c) continue;  // scaled to nothing, so the child can't be seen
        if (Node* reached = (*child)->hit(m.inverse() * own, evenOff))
            return touchAsOne_ || !((*child)->touchable_ || evenOff) ? this : reached;
    }
    // The node's own area comes last, because its children lie above it.
    return touchArea().contains(own) ? this : nullptr;
}
