#include "engine/draw/OpenGl.h"

#include "engine/draw/PageSupplier.h"
#include "engine/heap.h"
#include "engine/log.h"

#include <GLES2/gl2.h>

#include <cstddef>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

namespace {

constexpr const char* vertexShader = R"(
attribute vec2 place, pixel;
attribute vec4 colour, effect;
uniform vec2 stage, page;
varying vec2 at;
varying vec4 tint, look;

void main() {
    at = pixel * page;
    tint = colour;
    look = effect * vec4(1. / 128., 1. / 128., 1., 1.);
    gl_Position = vec4(place.x * stage.x - 1., 1. - place.y * stage.y, 0., 1.);
})";

constexpr const char* pixelShader = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#elif defined(GL_ES)
precision mediump float;
#endif
uniform sampler2D picture;
varying vec2 at;
varying vec4 tint, look;

void main() {
    vec4 c = texture2D(picture, at);
    c.rgb = max(c.rgb, vec3(c.a * look.z));
    c = max(c, vec4(look.w)) * tint;
    vec3 toned = mix(vec3(dot(c.rgb, vec3(.299, .587, .114))), c.rgb, look.x) + (look.y - 1.) * c.a;
    gl_FragColor = vec4(clamp(toned, vec3(0.), max(c.rgb, vec3(c.a))), c.a);
})";

constexpr int quadsACall = 65536 / 4;  // the most that 16-bit indices can address

// OpenGL's functions, found at run time, so that one program runs on OpenGL ES and on desktop OpenGL.
struct Functions {
    explicit Functions(OpenGl::FindFunction find) {
        const auto get = [&](auto& function, const char* name) {
            function = reinterpret_cast<std::remove_reference_t<decltype(function)>>(find(name));
        };
        get(attachShader, "glAttachShader"), get(bindAttribLocation, "glBindAttribLocation");
        get(bindBuffer, "glBindBuffer"), get(bindTexture, "glBindTexture"), get(blendFunc, "glBlendFunc");
        get(bufferData, "glBufferData"), get(clear, "glClear"), get(clearColor, "glClearColor");
        get(compileShader, "glCompileShader"), get(createProgram, "glCreateProgram");
        get(createShader, "glCreateShader"), get(deleteTextures, "glDeleteTextures");
        get(drawElements, "glDrawElements"), get(enable, "glEnable");
        get(enableVertexAttribArray, "glEnableVertexAttribArray"), get(finish, "glFinish");
        get(genBuffers, "glGenBuffers"), get(genTextures, "glGenTextures"),
            get(getProgramInfoLog, "glGetProgramInfoLog");
        get(getProgramiv, "glGetProgramiv"), get(getUniformLocation, "glGetUniformLocation");
        get(linkProgram, "glLinkProgram"), get(readPixels, "glReadPixels"), get(shaderSource, "glShaderSource");
        get(texImage2D, "glTexImage2D"), get(texParameteri, "glTexParameteri");
        get(texSubImage2D, "glTexSubImage2D"), get(uniform2f, "glUniform2f"), get(useProgram, "glUseProgram");
        get(vertexAttribPointer, "glVertexAttribPointer"), get(viewport, "glViewport");
    }

    PFNGLATTACHSHADERPROC attachShader;
    PFNGLBINDATTRIBLOCATIONPROC bindAttribLocation;
    PFNGLBINDBUFFERPROC bindBuffer;
    PFNGLBINDTEXTUREPROC bindTexture;
    PFNGLBLENDFUNCPROC blendFunc;
    PFNGLBUFFERDATAPROC bufferData;
    PFNGLCLEARPROC clear;
    PFNGLCLEARCOLORPROC clearColor;
    PFNGLCOMPILESHADERPROC compileShader;
    PFNGLCREATEPROGRAMPROC createProgram;
    PFNGLCREATESHADERPROC createShader;
    PFNGLDELETETEXTURESPROC deleteTextures;
    PFNGLDRAWELEMENTSPROC drawElements;
    PFNGLENABLEPROC enable;
    PFNGLENABLEVERTEXATTRIBARRAYPROC enableVertexAttribArray;
    PFNGLFINISHPROC finish;
    PFNGLGENBUFFERSPROC genBuffers;
    PFNGLGENTEXTURESPROC genTextures;
    PFNGLGETPROGRAMINFOLOGPROC getProgramInfoLog;
    PFNGLGETPROGRAMIVPROC getProgramiv;
    PFNGLGETUNIFORMLOCATIONPROC getUniformLocation;
    PFNGLLINKPROGRAMPROC linkProgram;
    PFNGLREADPIXELSPROC readPixels;
    PFNGLSHADERSOURCEPROC shaderSource;
    PFNGLTEXIMAGE2DPROC texImage2D;
    PFNGLTEXPARAMETERIPROC texParameteri;
    PFNGLTEXSUBIMAGE2DPROC texSubImage2D;
    PFNGLUNIFORM2FPROC uniform2f;
    PFNGLUSEPROGRAMPROC useProgram;
    PFNGLVERTEXATTRIBPOINTERPROC vertexAttribPointer;
    PFNGLVIEWPORTPROC viewport;
};

// A page's texture. The page may outlive the driver's context, and with it the texture.
struct DriverTexture {
    GLuint name;
    std::weak_ptr<const Functions> gl;
    bool whole = true;       // false: only a thumbnail, a smaller copy of the page
    std::uint64_t used = 0;  // the number of the last frame that needed the texture

    ~DriverTexture() {
        if (const auto living = gl.lock()) living->deleteTextures(1, &name);
    }
};

std::shared_ptr<DriverTexture> textureWith(const std::shared_ptr<const Functions>& gl, int width, int height,
                                           const Pixels& pixels) {
    GLuint name;
    gl->genTextures(1, &name);
    gl->bindTexture(GL_TEXTURE_2D, name);
    for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
        gl->texParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    for (const GLenum edge : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
        gl->texParameteri(GL_TEXTURE_2D, edge, GL_CLAMP_TO_EDGE);
    // The texture may be higher than its pixels: an album's page grows row by row.
    gl->texImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    gl->texSubImage2D(GL_TEXTURE_2D, 0, 0, 0, width, pixels.height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.bytes.data());
    return std::shared_ptr<DriverTexture>(new DriverTexture{name, gl});
}

}  // namespace

struct OpenGl::State {
    explicit State(FindFunction find)
        : gl(std::make_shared<Functions>(find)),
          supplier(find, [known = std::weak_ptr(gl)](const Pixels& pixels) -> std::shared_ptr<void> {
              const auto gl = known.lock();
              if (!gl) return nullptr;
              auto texture = textureWith(gl, pixels.width, pixels.height, pixels);
              // A texture still bound here would stay in memory after another context deleted it.
              gl->bindTexture(GL_TEXTURE_2D, 0);
              gl->finish();  // the texture must be ready before another context uses it
              return texture;
          }) {}
    ~State() { gl = nullptr; }  // so that old textures aren't deleted afterwards: a new context may use the same names

    std::shared_ptr<const Functions> gl;
    GLint pageSize = 0;
    std::vector<std::weak_ptr<Page>> droppable;  // pages on the driver that can be painted again
    std::uint64_t frames = 0;                    // how many frames were drawn so far
    bool untidy = false;                         // some freed memory wasn't returned to the system yet
    PageSupplier supplier;

    void makeProgram(Size stage);
    void makeBuffers();
    DriverTexture* textureOf(const Page&) const;  // null if this driver lacks the page
    void dropOldest();
    DriverTexture& upload(Page&, int width, int height, const Pixels&);
    DriverTexture& takeOver(const std::shared_ptr<Page>&, std::shared_ptr<void> texture);
    bool takeOver(PageSupplier::Delivery);  // returns true if it took no time, so that the caller can take the next
    DriverTexture& readyTexture(const std::shared_ptr<Page>&, Missing);
    void bind(const std::shared_ptr<Page>&, Missing);
    void expect(const std::shared_ptr<Page>&, Missing);
    void pointAt(int firstQuad);
};

OpenGl::OpenGl(Size stage, FindFunction find) : state(std::make_unique<State>(find)) {
    state->makeProgram(stage);
    state->makeBuffers();
    state->gl->enable(GL_BLEND);
    state->gl->blendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);  // works for every quad, since colours are premultiplied
    state->gl->clearColor(0, 0, 0, 1);
}

OpenGl::~OpenGl() = default;

void OpenGl::State::makeProgram(Size stage) {
    const GLuint program = gl->createProgram();
    for (const auto& [kind, source] : {std::pair{GL_VERTEX_SHADER, vertexShader}, {GL_FRAGMENT_SHADER, pixelShader}}) {
        const GLuint shader = gl->createShader(kind);
        gl->shaderSource(shader, 1, &source, nullptr);
        gl->compileShader(shader);
        gl->attachShader(program, shader);
    }
    GLuint place = 0;
    for (const char* name : {"place", "pixel", "colour", "effect"}) gl->bindAttribLocation(program, place++, name);
    gl->linkProgram(program);
    GLint linked = 0;
    gl->getProgramiv(program, GL_LINK_STATUS, &linked);
    if (!linked) {
        char why[1000] = "";
        gl->getProgramInfoLog(program, sizeof why, nullptr, why);
        logLine(std::string("The shader doesn't link: ") + why);
    }
    gl->useProgram(program);
    gl->uniform2f(gl->getUniformLocation(program, "stage"), float(2 / stage.width), float(2 / stage.height));
    pageSize = gl->getUniformLocation(program, "page");
}

void OpenGl::State::makeBuffers() {
    std::vector<std::uint16_t> indices;
    indices.reserve(quadsACall * 6);
    for (int quad = 0; quad < quadsACall; ++quad)
        for (const int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(std::uint16_t(quad * 4 + corner));
    GLuint buffers[2];
    gl->genBuffers(2, buffers);
    gl->bindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[0]);
    gl->bufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(indices.size() * 2), indices.data(), GL_STATIC_DRAW);
    gl->bindBuffer(GL_ARRAY_BUFFER, buffers[1]);
    for (GLuint place = 0; place < 4; ++place) gl->enableVertexAttribArray(place);
}

DriverTexture* OpenGl::State::textureOf(const Page& page) const {
    auto* const texture = static_cast<DriverTexture*>(page.onDriver.get());
    return texture && texture->gl.lock() == gl ? texture : nullptr;
}

// Keeps all pages that the current frame needs, and of the others those that were needed last.
void OpenGl::State::dropOldest() {
    const auto used = [this](const std::weak_ptr<Page>& page) { return textureOf(*page.lock())->used; };
    std::ranges::stable_sort(droppable, std::greater(), used);
    std::int64_t spare = 0;
    const auto dropped = std::ranges::find_if(droppable, [&](const std::weak_ptr<Page>& page) {
        return used(page) < frames && (spare += page.lock()->bytes()) > spareBudget;
    });
    std::for_each(dropped, droppable.end(), [](const std::weak_ptr<Page>& page) { page.lock()->onDriver = nullptr; });
    droppable.erase(dropped, droppable.end());
}

DriverTexture& OpenGl::State::upload(Page& page, int width, int height, const Pixels& pixels) {
    const auto texture = textureWith(gl, width, height, pixels);
    page.onDriver = texture;
    page.markUploaded();
    return *texture;
}

DriverTexture& OpenGl::State::takeOver(const std::shared_ptr<Page>& page, std::shared_ptr<void> texture) {
    dropOldest();
    droppable.push_back(page);
    untidy = true;
    page->onDriver = std::move(texture);
    DriverTexture& known = *textureOf(*page);
    known.used = frames;
    return known;
}

bool OpenGl::State::takeOver(PageSupplier::Delivery delivery) {
    if (!delivery.page) return false;
    const DriverTexture* known = textureOf(*delivery.page);
    if (known && known->whole) return true;
    const bool isMade = delivery.texture != nullptr;
    if (!isMade) delivery.texture = textureWith(gl, delivery.page->width, delivery.page->height, delivery.pixels);
    takeOver(delivery.page, std::move(delivery.texture));
    return isMade;
}

// If painting a page would take too long, a smaller copy of the page is shown until another thread has painted it.
DriverTexture& OpenGl::State::readyTexture(const std::shared_ptr<Page>& page, Missing missing) {
    DriverTexture* known = textureOf(*page);
    if (known && known->whole) return *known;
    if (page->inlays.empty()) return upload(*page, page->width, page->height, page->pixels);

    if (missing == Missing::awaited || page->thumbnail.empty())
        return takeOver(page, textureWith(gl, page->width, page->height, page->painted(Page::Cores::all)));
    if (!known) {
        known = &upload(*page, page->thumbnail.width, page->thumbnail.height, page->thumbnail);
        known->whole = false;
    }
    return *known;
}

void OpenGl::State::bind(const std::shared_ptr<Page>& page, Missing missing) {
    DriverTexture& texture = readyTexture(page, missing);
    gl->bindTexture(GL_TEXTURE_2D, texture.name);
    if (page->changedFrom < page->changedTo)
        gl->texSubImage2D(GL_TEXTURE_2D, 0, 0, page->changedFrom, page->width, page->changedTo - page->changedFrom,
                          GL_RGBA, GL_UNSIGNED_BYTE, page->pixels.at(0, page->changedFrom));
    page->markUploaded();
    texture.used = frames;
    const Pixels& thumbnail = page->thumbnail;
    const int width = texture.whole ? page->width : thumbnail.width * Page::thumbnailStep;
    const int height = texture.whole ? page->height : thumbnail.height * Page::thumbnailStep;
    gl->uniform2f(pageSize, 1.f / float(width), 1.f / float(height));
}

// Keeps a page that is shown now or soon, or asks for it.
void OpenGl::State::expect(const std::shared_ptr<Page>& page, Missing missing) {
    if (!page) return;
    if (DriverTexture* known = textureOf(*page))
        known->used = frames;
    else if (missing == Missing::asThumbnails && !page->thumbnail.empty())
        supplier.ask(page);
}

void OpenGl::State::pointAt(int firstQuad) {
    const auto attribute = [&](GLuint place, int count, GLenum kind, GLboolean unit, std::size_t offset) {
        const std::size_t from = std::size_t(firstQuad) * 4 * sizeof(Vertex) + offset;
        gl->vertexAttribPointer(place, count, kind, unit, sizeof(Vertex), reinterpret_cast<const void*>(from));
    };
    attribute(0, 2, GL_FLOAT, GL_FALSE, offsetof(Vertex, corner));
    attribute(1, 2, GL_FLOAT, GL_FALSE, offsetof(Vertex, corner) + 8);
    attribute(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, offsetof(Vertex, paint));
    attribute(3, 4, GL_UNSIGNED_BYTE, GL_FALSE, offsetof(Vertex, paint) + 4);
}

void OpenGl::draw(const Canvas& canvas, View view, Missing missing) {
    const Functions& gl = *state->gl;
    gl.viewport(view.x, view.y, view.width, view.height);
    gl.clear(GL_COLOR_BUFFER_BIT);
    const auto vertices = canvas.vertices();
    gl.bufferData(GL_ARRAY_BUFFER, GLsizeiptr(vertices.size_bytes()), vertices.data(), GL_STREAM_DRAW);

    if (std::erase_if(state->droppable, [](const auto& page) { return page.expired(); }) > 0) state->untidy = true;

    // The pages of this frame are marked first, so that none of them is dropped to make room for another. What is seen
    // is decoded before the other frames of clips.
    const auto batches = canvas.batches();
    ++state->frames;
    for (const Batch& batch : batches) state->expect(batch.page, missing);
    for (const Batch& batch : batches)
        if (batch.page)
            for (const auto& next : std::exchange(batch.page->next, {})) state->expect(next.lock(), missing);
    while (state->takeOver(state->supplier.take())) {}

    int base = -quadsACall;  // the quad from which the indices are counted
    for (std::size_t i = 0; i < batches.size(); ++i) {
        if (batches[i].page) state->bind(batches[i].page, missing);
        const int end = i + 1 < batches.size() ? batches[i + 1].from : int(vertices.size() / 4);
        for (int from = batches[i].from; from < end;) {
            if (from >= base + quadsACall) state->pointAt(base = from);
            const int count = std::min(end, base + quadsACall) - from;
            gl.drawElements(GL_TRIANGLES, count * 6, GL_UNSIGNED_SHORT,
                            reinterpret_cast<const void*>(std::size_t(from - base) * 12));
            from += count;
        }
    }
    // Returns freed memory to the system, but not while a page is being decoded, since decoding frees memory, too.
    if (state->supplier.isIdle() && std::exchange(state->untidy, false)) heap::giveBack();
}

Pixels OpenGl::read(View view) const {
    Pixels picture(view.width, view.height);
    state->gl->readPixels(view.x, view.y, view.width, view.height, GL_RGBA, GL_UNSIGNED_BYTE, picture.bytes.data());
    const std::size_t row = std::size_t(view.width) * 4;  // OpenGL returns the lowest row first
    for (int top = 0, bottom = view.height - 1; top < bottom; ++top, --bottom)
        std::swap_ranges(picture.at(0, top), picture.at(0, top) + row, picture.at(0, bottom));
    return picture;
}
