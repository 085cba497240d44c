// A second context that shares its textures with the drawing one, so that another thread can create textures.
#pragma once

#include "engine/draw/OpenGl.h"

#include <EGL/egl.h>

class SharedContext {
public:
    explicit SharedContext(OpenGl::FindFunction);  // shares the textures of the current context
    ~SharedContext();
    SharedContext(const SharedContext&) = delete;

    bool enter() const;  // lets the calling thread use textures; false if this driver doesn't allow that
    void leave() const;

private:
    EGLDisplay display = EGL_NO_DISPLAY;
    EGLContext context = EGL_NO_CONTEXT;
    PFNEGLMAKECURRENTPROC makeCurrent = nullptr;
    PFNEGLDESTROYCONTEXTPROC destroy = nullptr;
    PFNEGLRELEASETHREADPROC release = nullptr;
};
