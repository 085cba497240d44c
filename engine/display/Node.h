// Everything that is seen is a node. The stage shows a tree of them, in which each owns its children.
#pragma once

#include "engine/display/Touch.h"
#include "engine/draw/Canvas.h"
#include "engine/geometry.h"
#include "engine/motion/Clock.h"
#include "engine/motion/Scope.h"

#include <memory>
#include <optional>
#include <span>
#include <utility>
#include <vector>

class Stage;

class Node {
public:
    Node();
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    // ---- the tree. Later children lie above earlier ones.
    template <class T>
    T& add(std::unique_ptr<T> child, Node* below = nullptr) {
        T& added = *child;
        insert(std::move(child), below);
        return added;
    }
    template <class T, class... Arguments>
    T& make(Arguments&&... arguments) {
        return add(std::make_unique<T>(std::forward<Arguments>(arguments)...));
    }
    [[nodiscard]] std::unique_ptr<Node> take();  // off the tree, with all its state; it can be added again
    void dispose();  // off the tree for good: its scopes close at once, and it is deleted at the end of the tick
    void clear();    // disposes all children
    void raise();
    void swapWith(Node& sibling);
    Node* parent() const { return parent_; }
    bool holds(const Node*) const;  // itself or anything below
    std::span<const std::unique_ptr<Node>> children() const { return children_; }
    Stage* stage() const { return stage_; }  // null while it isn't shown
    Scope& scope();

    // ---- place and look
    double x() const { return x_; }
    double y() const { return y_; }
    double scaleX() const { return scaleX_; }
    double scaleY() const { return scaleY_; }
    Angle skewX() const { return rare ? rare->skewX : Angle{}; }
    Angle skewY() const { return rare ? rare->skewY : Angle{}; }          // tilts the x axis
    Angle rotation() const { return Angle::radians(rotation_.radians); }  // at most half a turn either way
    double alpha() const { return alpha_; }                               // multiplied into each child
    Point pivot() const { return {pivotX_, pivotY_}; }
    void x(double to) { x_ = float(to); }
    void y(double to) { y_ = float(to); }
    void at(double x, double y) { x_ = float(x), y_ = float(y); }
    void scaleX(double to) { scaleX_ = float(to); }
    void scaleY(double to) { scaleY_ = float(to); }
    void scale(double both) { scaleX_ = scaleY_ = float(both); }
    void skewX(Angle to) { needRare().skewX = to; }
    void skewY(Angle to) { needRare().skewY = to; }
    void rotation(Angle to) { rotation_.turnTo(to); }
    void alpha(double to) { alpha_ = float(to); }
    void pivot(double x, double y) { pivotX_ = float(x), pivotY_ = float(y); }
    void centrePivot();  // to the middle of the contents as they measure now; 0, 0 before they are built

    // The size of the contents now, times the scale. Setting it changes the scale, but a class that has a box of its
    // own (a control, a sliced image) changes that.
    virtual double width() const;
    virtual double height() const;
    virtual void width(double);
    virtual void height(double);
    void size(double width, double height) { this->width(width), this->height(height); }

    double get(Property) const;  // what tweens read and write
    double get(Tilt) const;      // radians
    void set(Property, double);
    void set(Tilt, double radians);

    // Moves to that place within these seconds. Fingers find the node there at once: whoever is quick taps what he
    // knows to be coming, not what still lies in its place.
    void slideIn(Point to, double seconds);

    bool visible() const { return visible_; }
    bool touchable() const { return touchable_; }
    bool touchAsOne() const { return touchAsOne_; }
    void visible(bool);
    void touchable(bool);   // false: touches go through to what lies below
    void touchAsOne(bool);  // a hit on any child reports this node
    // Players wait for this control, and it costs nothing, such as TAKE WIN: it reacts to those who tap on without a
    // pause.
    void awaited(bool to) { awaited_ = to; }

    std::optional<Rect> clipRect() const { return rare ? rare->clip : std::nullopt; }
    void clipRect(std::optional<Rect>);  // in own units, under any transform
    Tone tone() const { return rare ? rare->tone : Tone{}; }
    void tone(Tone);  // passed down to children
    Halo halo() const { return rare ? rare->halo : Halo{}; }
    void halo(Halo);  // eight shifted copies in one colour beneath it

    // ---- measuring
    Rect bounds(const Node& space) const;  // of everything in it, in the units of another node
    Rect bounds() const;                   // of everything in it, in its parent's units
    Point toStage(Point own) const;
    Point toOwn(Point ofStage) const;  // as a finger there finds it
    Matrix matrix() const {            // own units to the parent's
        if (!rare || (rare->skewX == Angle{} && rare->skewY == Angle{})) return turned(rotation_, rotation_);
        return turned(Direction(rotation() + rare->skewY), Direction(rotation() + rare->skewX));
    }
    Node* hit(Point own);  // what a finger there would reach, or null

    std::shared_ptr<const Scope::Life> lifeline();  // closed once it is disposed

protected:
    virtual void build() {}  // once, inside the add() that first brings it on the stage
    virtual void shown() {}  // each time it comes on the stage, parents first
    virtual void hidden() {}
    // Gets all fingers of a tick in one call, which a lifted finger ends. The target is called first, then its parents.
    virtual void touched(std::span<const Touch>) { deaf_ = true; }  // once without any, before build()
    virtual void hovered(bool) {}  // a mouse that isn't pressed came over it, or left it or pressed
    virtual bool wheeled(int /*notches*/) { return false; }  // down is positive; false: asks the node that it stands in
    virtual void pressed(const KeyPress&) {}                 // while it has the focus
    virtual void focused(bool) {}
    virtual void layOut() {}  // once at the end of a tick in which `askLayOut` was called
    void askLayOut();

    virtual Rect contents() const { return {}; }  // what the node itself shows, in own units, children left out
    virtual void draw(Canvas&) const {}           // draws the node itself, without its children
    virtual Rect touchArea() const { return contents(); }  // where a finger reaches it: small controls add a margin

private:
    friend class Stage;
    friend class Touches;
    friend class Renderer;
    struct Rare {  // what few nodes have
        std::optional<Rect> clip;
        Tone tone;
        Halo halo;
        Angle skewX, skewY;
        Point goal;  // while it slides in
        Clock::Tween slidesIn;
        std::shared_ptr<Scope::Life> life;
        std::unique_ptr<Scope> scope;
        ~Rare();
    };
    Rare& needRare();
    void insert(std::unique_ptr<Node> child, Node* below);
    void enter(Stage&);  // builds what is new
    void announce();     // shown(), from here down
    void leave();        // hidden(), from here down
    void end();          // closes all scopes from here down
    Matrix toRoot() const;
    Matrix touchMatrix() const;  // like `matrix`, but where it slides to
    Rect measure(const Matrix& toSpace) const;

    Matrix turned(const Direction& acrossBy, const Direction& downBy) const {
        const float a = scaleX_ * acrossBy.cosine, b = scaleX_ * acrossBy.sine;
        const float c = -scaleY_ * downBy.sine, d = scaleY_ * downBy.cosine;
        return {a, b, c, d, x_ - a * pivotX_ - c * pivotY_, y_ - b * pivotX_ - d * pivotY_};
    }

    // Hot fields first, in the order in which drawing reads them: one line of the processor's cache.
    float x_ = 0, y_ = 0, pivotX_ = 0, pivotY_ = 0;  // these four are read at once
    float scaleX_ = 1, scaleY_ = 1;                  // read at once with the rotation's sine and cosine
    Direction rotation_;
    float alpha_ = 1;
    bool visible_ = true, touchable_ = true, touchAsOne_ = false;
    bool built_ = false, shown_ = false, disposed_ = false, askedLayOut_ = false;
    bool deaf_ = false;  // doesn't listen to fingers
    bool awaited_ = false;
    std::unique_ptr<Rare> rare;
    std::vector<std::unique_ptr<Node>> children_;
    Node* parent_ = nullptr;
    Stage* stage_ = nullptr;
};

// A pointer to a node that may be disposed meanwhile.
class NodeLink {
public:
    explicit NodeLink(Node* node = nullptr) : node(node), life(node ? node->lifeline() : nullptr) {}
    Node* get() const { return life && life->open ? node : nullptr; }
    // Whether it was given a node that isn't on the stage now.
    bool away() const { return life && (!life->open || !node->stage()); }

private:
    Node* node;
    std::shared_ptr<const Scope::Life> life;
};
